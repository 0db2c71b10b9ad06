import type { Picture } from '@/ui/pictures/images'

type Pair = { large: Picture; small: Picture }

/** The small pictures are for stories that were watched. */
export const superstoryBannerPictures: Pair[] = [
  {
    large: require('../../../../img/superstory-banner/superstory-banner-1-large.webp'),
    small: require('../../../../img/superstory-banner/superstory-banner-1-small.webp'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-2-large.webp'),
    small: require('../../../../img/superstory-banner/superstory-banner-2-small.webp'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-3-large.webp'),
    small: require('../../../../img/superstory-banner/superstory-banner-3-small.webp'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-4-large.webp'),
    small: require('../../../../img/superstory-banner/superstory-banner-4-small.webp'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-5-large.webp'),
    small: require('../../../../img/superstory-banner/superstory-banner-5-small.webp'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-6-large.webp'),
    small: require('../../../../img/superstory-banner/superstory-banner-6-small.webp'),
  },
]
