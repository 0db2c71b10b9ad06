import type { Picture } from '@/ui/pictures/images'

type Pair = { large: Picture; small: Picture }

/** The small pictures are for stories that were watched. */
export const superstoryBannerPictures: Pair[] = [
  {
    large: require('../../../../img/superstory-banner/superstory-banner-1-large.png'),
    small: require('../../../../img/superstory-banner/superstory-banner-1-small.png'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-2-large.png'),
    small: require('../../../../img/superstory-banner/superstory-banner-2-small.png'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-3-large.png'),
    small: require('../../../../img/superstory-banner/superstory-banner-3-small.png'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-4-large.png'),
    small: require('../../../../img/superstory-banner/superstory-banner-4-small.png'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-5-large.png'),
    small: require('../../../../img/superstory-banner/superstory-banner-5-small.png'),
  },
  {
    large: require('../../../../img/superstory-banner/superstory-banner-6-large.png'),
    small: require('../../../../img/superstory-banner/superstory-banner-6-small.png'),
  },
]
