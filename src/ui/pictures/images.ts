/** The result of `require` for a picture: on phones a number, in browsers an object with address and size. */
export type Picture = number

/** Pictures that several screens show. A picture for one screen lies in that screen's folder. */
export const IMAGES = {
  // Backgrounds and large pictures
  BG: require('../../../img/bg/bg.webp') as Picture,
  BG_BROWN_LARGE: require('../../../img/bg-brown-large/bg-brown-large.webp') as Picture,
  BG_COMMENTS: require('../../../img/bg-comments/bg-comments.webp') as Picture,
  BG_GRADIENT: require('../../../img/bg-gradient/bg-gradient.webp') as Picture,
  BG_GRADIENT_BROWN: require('../../../img/bg-gradient-brown/bg-gradient-brown.webp') as Picture,
  BG_GRADIENT_BROWN_MEDIUM: require('../../../img/bg-gradient-brown-medium/bg-gradient-brown-medium.webp') as Picture,
  BG_GRADIENT_CHOICE: require('../../../img/bg-gradient-choise/bg-gradient.webp') as Picture,
  BG_GRADIENT_GREEN: require('../../../img/bg-gradient-green/bg-gradient-green.webp') as Picture,
  BG_REFLECTION_BROWN: require('../../../img/bg-reflection-brown/bg-reflection-brown.webp') as Picture,
  BG_REFLECTION_GREEN: require('../../../img/bg-reflection-green/bg-reflection-green.webp') as Picture,
  BG_SELECT_RESULT: require('../../../img/bg-selector-result/picture.webp') as Picture,
  BG_TODAY: require('../../../img/bg-today/bg-today.webp') as Picture,
  LOADING_BG: require('../../../img/loading-bg/loading-bg.webp') as Picture,
  MENTAL_HEALTH_GRAPH: require('../../../img/mental-health-graph/mental-health-graph.webp') as Picture,
  PHYSICAL_HEALTH_GRAPH: require('../../../img/physical-health-graph/physical-health-graph.webp') as Picture,
  STARS: require('../../../img/stars/stars.png') as Picture,

  // Navigation and control icons
  ICON_BACK_BLACK: require('../../../img/icon-back-black/icon-back-black.png') as Picture,
  ICON_BACK_BROWN: require('../../../img/icon-back-brown/icon-back-brown.png') as Picture,
  ICON_BACK_GREEN: require('../../../img/icon-back-green/icon-back-green.png') as Picture,
  ICON_BACK_WHITE: require('../../../img/icon-back-white/icon-back-white.png') as Picture,
  ICON_BACK_WHITE_SHADOW: require('../../../img/icon-back-white-shadow/icon-back-white-shadow.png') as Picture,
  ICON_CLOSE_BLACK: require('../../../img/icon-close-black/icon-close-black.png') as Picture,
  ICON_CLOSE_BROWN: require('../../../img/icon-close-brown/icon-close-brown.png') as Picture,
  ICON_CLOSE_BROWN_SMALL: require('../../../img/icon-close-brown-small/icon-close-brown-small.png') as Picture,
  ICON_CLOSE_GREEN: require('../../../img/icon-close-green/icon-close-green.png') as Picture,
  ICON_CLOSE_GREEN_SMALL: require('../../../img/icon-close-green-small/icon-close-green-small.png') as Picture,
  ICON_CLOSE_WHITE: require('../../../img/icon-close-white/icon-close-white.png') as Picture,
  ICON_CLOSE_WHITE_SHADOW: require('../../../img/icon-close-white-shadow/icon-close-white-shadow.png') as Picture,
  ICON_NEXT: require('../../../img/icon-next/icon-next.png') as Picture,
  ICON_NEXT_BLACK: require('../../../img/icon-next-black/icon-next-black.png') as Picture,
  ICON_MENU_BROWN: require('../../../img/icon-menu-brown/icon-menu-brown.png') as Picture,
  ICON_MENU_WHITE: require('../../../img/icon-menu-white/icon-menu-white.png') as Picture,
  ICON_MORE: require('../../../img/icon-more/icon-more.png') as Picture,
  RIGHT_ARROW: require('../../../img/right-arrow/right-arrow.png') as Picture,

  // Content action icons
  ICON_BOOKMARK_ACTIVE: require('../../../img/icon-bookmark-active/icon-bookmark-active.png') as Picture,
  ICON_BOOKMARK_BLACK: require('../../../img/icon-bookmark-black/icon-bookmark-black.png') as Picture,
  ICON_BOOKMARK_BLACK_ACTIVE:
    require('../../../img/icon-bookmark-black-active/icon-bookmark-black-active.png') as Picture,
  ICON_BOOKMARK_COLORED: require('../../../img/icon-bookmark-colored/icon-bookmark-colored.png') as Picture,
  ICON_BOOKMARK_FULL: require('../../../img/icon-bookmark-full/icon-bookmark-full.png') as Picture,
  ICON_BOOKMARK_SHADOW: require('../../../img/icon-bookmark-shadow/icon-bookmark-shadow.png') as Picture,
  ICON_LIKE_FULL: require('../../../img/icon-like-full/icon-like-full.png') as Picture,
  ICON_LIKE_ORANGE: require('../../../img/icon-like/icon-like.png') as Picture,
  ICON_LIKE_WHITE_SHADOW: require('../../../img/icon-like-white-shadow/icon-like-white-shadow.png') as Picture,
  ICON_UNLIKE_BROWN: require('../../../img/icon-unlike/icon-unlike.png') as Picture,
  ICON_UNLIKE_ORANGE: require('../../../img/icon-unlike-orange/icon-unlike-orange.png') as Picture,
  ICON_SHARE: require('../../../img/icon-share/icon-share.png') as Picture,
  ICON_SHARE_BLACK: require('../../../img/icon-share-black/icon-share-black.png') as Picture,
  ICON_SHARE_COLORED: require('../../../img/icon-share-colored/icon-share-colored.png') as Picture,
  ICON_SHARE_SHADOW: require('../../../img/icon-share-shadow/icon-share.png') as Picture,
  EDIT_HABIT_BLACK: require('../../../img/edit-habit-black/edit-habit-black.png') as Picture,
  ICON_EDIT: require('../../../img/icon-edit/icon-edit.png') as Picture,

  // Player controls
  ICON_PLAY_GREEN: require('../../../img/icon-play-green/icon-play-green.png') as Picture,
  ICON_PLAY_WHITE: require('../../../img/icon-play-white/icon-play-white.png') as Picture,
  ICON_PAUSE_GREEN: require('../../../img/icon-pause-green/icon-pause-green.png') as Picture,
  ICON_PAUSE_WHITE: require('../../../img/icon-pause-white/icon-pause-white.png') as Picture,
  ICON_MUTE_BROWN: require('../../../img/mute/mute.png') as Picture,
  ICON_MUTE_WHITE: require('../../../img/mute-white/mute.png') as Picture,
  ICON_SPEAKER_BROWN: require('../../../img/speaker/speaker.png') as Picture,
  ICON_SPEAKER_WHITE: require('../../../img/speaker-white/speaker.png') as Picture,
  ICON_PODCAST: require('../../../img/icon-podcast/icon-podcast.png') as Picture,

  // Marks and small icons
  ICON_DONE: require('../../../img/icon-done/icon-done.png') as Picture,
  ICON_DONE_GREEN: require('../../../img/icon-done-green/icon-done-green.png') as Picture,
  ICON_DONE_SMALL_WHITE: require('../../../img/icon-done-small-white/icon-done-small-white.png') as Picture,
  ICON_DONE_WHITE: require('../../../img/icon-done-white/icon-done-white.png') as Picture,
  ICON_ALERT: require('../../../img/alert/alert.png') as Picture,
  ICON_ADD: require('../../../img/icon-add/icon-add.png') as Picture,
  ICON_PLUS_GREEN: require('../../../img/icon-plus-green/icon-plus-green.png') as Picture,
  ICON_TIMER: require('../../../img/icon-timer/icon-timer.png') as Picture,
  ICON_PROFILE: require('../../../img/icon-profile/icon-profile.png') as Picture,
  ICON_RESIZE_BLACK: require('../../../img/icon-resize-black/icon-resize-black.png') as Picture,
  LABEL_NEW: require('../../../img/label-new/label-new.png') as Picture,
  LABEL_TOP: require('../../../img/label-top/label-top.png') as Picture,

  // Sign-in providers
  ICON_APPLE: require('../../../img/social/apple/icon-apple.png') as Picture,
  ICON_EMAIL: require('../../../img/social/email/email.png') as Picture,
  ICON_FB: require('../../../img/social/fb/facebook.png') as Picture,
  ICON_GOOGLE: require('../../../img/social/google/icon-google.png') as Picture,

  // Stars
  STAR_XXS: require('../../../img/star-xxs/star-xxs.png') as Picture,
  STAR_XXS_ACTIVE: require('../../../img/star-xxs-active/star-xxs-active.png') as Picture,
  STAR_XS_SHADOW_ACTIVE: require('../../../img/star-xs-shadow-active/star-xs-shadow-active.png') as Picture,
  STAR_S_SHADOW: require('../../../img/star-s-shadow/star-s-shadow.png') as Picture,
  STAR_M_ACTIVE: require('../../../img/star-m-active/star-m-active.png') as Picture,
  STAR_L_ACTIVE: require('../../../img/star-l-active/star-l-active.png') as Picture,
} as const
