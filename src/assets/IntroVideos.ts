type Film = string | number;

/** The films that introduce the screenings, played from the device. scripts/introVideos.mjs makes them. */
export const IntroVideos = {
  SWYC_INTRO_VIDEO: require('./videos/SWYC_INTRO.mp4') as Film,
  MCHAT_R_INTRO_VIDEO: require('./videos/MChatR_INTRO.mp4') as Film,
  MCHAT_RF_INTRO_VIDEO: require('./videos/MChatRF_INTRO.mp4') as Film,
};
