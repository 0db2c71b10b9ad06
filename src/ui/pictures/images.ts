/** The result of `require` for a picture: on phones a number, in browsers an object with address and size. */
export type Picture = number

const FILES = {
  // Backgrounds and large pictures
  BG: require('../../../img/bg/bg.webp'),
  BG_BROWN_LARGE: require('../../../img/bg-brown-large/bg-brown-large.webp'),
  BG_COMMENTS: require('../../../img/bg-comments/bg-comments.webp'),
  BG_GRADIENT: require('../../../img/bg-gradient/bg-gradient.webp'),
  BG_GRADIENT_BROWN: require('../../../img/bg-gradient-brown/bg-gradient-brown.webp'),
  BG_GRADIENT_BROWN_MEDIUM: require('../../../img/bg-gradient-brown-medium/bg-gradient-brown-medium.webp'),
  BG_GRADIENT_CHOICE: require('../../../img/bg-gradient-choise/bg-gradient.webp'),
  BG_GRADIENT_GREEN: require('../../../img/bg-gradient-green/bg-gradient-green.webp'),
  BG_REFLECTION_BROWN: require('../../../img/bg-reflection-brown/bg-reflection-brown.webp'),
  BG_REFLECTION_GREEN: require('../../../img/bg-reflection-green/bg-reflection-green.webp'),
  BG_SELECT_RESULT: require('../../../img/bg-selector-result/picture.webp'),
  BG_TODAY: require('../../../img/bg-today/bg-today.webp'),
  LOADING_BG: require('../../../img/loading-bg/loading-bg.webp'),
  MENTAL_HEALTH_GRAPH: require('../../../img/mental-health-graph/mental-health-graph.webp'),
  PHYSICAL_HEALTH_GRAPH: require('../../../img/physical-health-graph/physical-health-graph.webp'),
  STARS: require('../../../img/stars/stars.png'),

  // Navigation and control icons
  ICON_BACK_BLACK: require('../../../img/icon-back-black/icon-back-black.png'),
  ICON_BACK_BROWN: require('../../../img/icon-back-brown/icon-back-brown.png'),
  ICON_BACK_GREEN: require('../../../img/icon-back-green/icon-back-green.png'),
  ICON_BACK_WHITE: require('../../../img/icon-back-white/icon-back-white.png'),
  ICON_BACK_WHITE_SHADOW: require('../../../img/icon-back-white-shadow/icon-back-white-shadow.png'),
  ICON_CLOSE_BLACK: require('../../../img/icon-close-black/icon-close-black.png'),
  ICON_CLOSE_BROWN: require('../../../img/icon-close-brown/icon-close-brown.png'),
  ICON_CLOSE_BROWN_SMALL: require('../../../img/icon-close-brown-small/icon-close-brown-small.png'),
  ICON_CLOSE_GREEN: require('../../../img/icon-close-green/icon-close-green.png'),
  ICON_CLOSE_GREEN_SMALL: require('../../../img/icon-close-green-small/icon-close-green-small.png'),
  ICON_CLOSE_WHITE: require('../../../img/icon-close-white/icon-close-white.png'),
  ICON_CLOSE_WHITE_SHADOW: require('../../../img/icon-close-white-shadow/icon-close-white-shadow.png'),
  ICON_NEXT: require('../../../img/icon-next/icon-next.png'),
  ICON_NEXT_BLACK: require('../../../img/icon-next-black/icon-next-black.png'),
  ICON_MENU_BROWN: require('../../../img/icon-menu-brown/icon-menu-brown.png'),
  ICON_MENU_WHITE: require('../../../img/icon-menu-white/icon-menu-white.png'),
  ICON_MORE: require('../../../img/icon-more/icon-more.png'),
  RIGHT_ARROW: require('../../../img/right-arrow/right-arrow.png'),

  // Content action icons
  ICON_BOOKMARK_ACTIVE: require('../../../img/icon-bookmark-active/icon-bookmark-active.png'),
  ICON_BOOKMARK_BLACK: require('../../../img/icon-bookmark-black/icon-bookmark-black.png'),
  ICON_BOOKMARK_BLACK_ACTIVE: require('../../../img/icon-bookmark-black-active/icon-bookmark-black-active.png'),
  ICON_BOOKMARK_COLORED: require('../../../img/icon-bookmark-colored/icon-bookmark-colored.png'),
  ICON_BOOKMARK_FULL: require('../../../img/icon-bookmark-full/icon-bookmark-full.png'),
  ICON_BOOKMARK_SHADOW: require('../../../img/icon-bookmark-shadow/icon-bookmark-shadow.png'),
  ICON_LIKE_FULL: require('../../../img/icon-like-full/icon-like-full.png'),
  ICON_LIKE_ORANGE: require('../../../img/icon-like/icon-like.png'),
  ICON_LIKE_WHITE_SHADOW: require('../../../img/icon-like-white-shadow/icon-like-white-shadow.png'),
  ICON_UNLIKE_BROWN: require('../../../img/icon-unlike/icon-unlike.png'),
  ICON_UNLIKE_ORANGE: require('../../../img/icon-unlike-orange/icon-unlike-orange.png'),
  ICON_SHARE: require('../../../img/icon-share/icon-share.png'),
  ICON_SHARE_BLACK: require('../../../img/icon-share-black/icon-share-black.png'),
  ICON_SHARE_COLORED: require('../../../img/icon-share-colored/icon-share-colored.png'),
  ICON_SHARE_SHADOW: require('../../../img/icon-share-shadow/icon-share.png'),
  EDIT_HABIT_BLACK: require('../../../img/edit-habit-black/edit-habit-black.png'),
  ICON_EDIT: require('../../../img/icon-edit/icon-edit.png'),

  // Player controls
  ICON_PLAY_GREEN: require('../../../img/icon-play-green/icon-play-green.png'),
  ICON_PLAY_WHITE: require('../../../img/icon-play-white/icon-play-white.png'),
  ICON_PAUSE_GREEN: require('../../../img/icon-pause-green/icon-pause-green.png'),
  ICON_PAUSE_WHITE: require('../../../img/icon-pause-white/icon-pause-white.png'),
  ICON_MUTE_BROWN: require('../../../img/mute/mute.png'),
  ICON_MUTE_WHITE: require('../../../img/mute-white/mute.png'),
  ICON_SPEAKER_BROWN: require('../../../img/speaker/speaker.png'),
  ICON_SPEAKER_WHITE: require('../../../img/speaker-white/speaker.png'),
  ICON_PODCAST: require('../../../img/icon-podcast/icon-podcast.png'),

  // Marks and small icons
  ICON_DONE: require('../../../img/icon-done/icon-done.png'),
  ICON_DONE_GREEN: require('../../../img/icon-done-green/icon-done-green.png'),
  ICON_DONE_SMALL_WHITE: require('../../../img/icon-done-small-white/icon-done-small-white.png'),
  ICON_DONE_WHITE: require('../../../img/icon-done-white/icon-done-white.png'),
  ICON_ALERT: require('../../../img/alert/alert.png'),
  ICON_ADD: require('../../../img/icon-add/icon-add.png'),
  ICON_PLUS_GREEN: require('../../../img/icon-plus-green/icon-plus-green.png'),
  ICON_PLUS_WHITE: require('../../../img/icon-plus-white/icon-plus-white.png'),
  ICON_TIMER: require('../../../img/icon-timer/icon-timer.png'),
  ICON_PROFILE: require('../../../img/icon-profile/icon-profile.png'),
  ICON_RESIZE_BLACK: require('../../../img/icon-resize-black/icon-resize-black.png'),
  LABEL_NEW: require('../../../img/label-new/label-new.png'),
  LABEL_TOP: require('../../../img/label-top/label-top.png'),

  // Sign-in providers
  ICON_APPLE: require('../../../img/social/apple/icon-apple.png'),
  ICON_EMAIL: require('../../../img/social/email/email.png'),
  ICON_FB: require('../../../img/social/fb/facebook.png'),
  ICON_GOOGLE: require('../../../img/social/google/icon-google.png'),

  // Stars
  STAR_XXS: require('../../../img/star-xxs/star-xxs.png'),
  STAR_XXS_ACTIVE: require('../../../img/star-xxs-active/star-xxs-active.png'),
  STAR_XS_SHADOW_ACTIVE: require('../../../img/star-xs-shadow-active/star-xs-shadow-active.png'),
  STAR_S_SHADOW: require('../../../img/star-s-shadow/star-s-shadow.png'),
  STAR_M_ACTIVE: require('../../../img/star-m-active/star-m-active.png'),
  STAR_L_ACTIVE: require('../../../img/star-l-active/star-l-active.png'),
}

/** Pictures that several screens show. A picture for one screen lies in that screen's folder. */
export const IMAGES = FILES as Record<keyof typeof FILES, Picture>
