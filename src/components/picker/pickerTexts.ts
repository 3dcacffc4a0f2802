/**
 * Keeps the fixed wording of the media pickers in one constant: `useMediaSources` puts `cancel`
 * after the choices of a sheet, and `sourceSheets` pairs `changeSettings` with the source that
 * opens the app settings.
 */
export const PICKER_TEXTS = {
  cancel: 'Cancel',
  changeSettings: 'Change Settings',
  limit: {
    title: 'File Size Limit 1 GB',
    message: 'We recommend that your video length be no longer than 2 minutes. Please trim your video and re-upload.',
  },
  camera: {
    title: 'Camera Permission',
    message: 'Please change the permission from settings',
    openSettings: 'Open Settings',
  },
  libraryAccess: {
    title: 'Please allow access to your media library',
    message:
      'Click the link below to enable access. Once in Settings > Rarerodud, select Photos and change access to Selected Photos or All Photos',
    link: 'Enable library access',
  },
  uploading: 'Uploading...',
  addMedia: 'Add media',
  confirm: 'Confirm',
};
