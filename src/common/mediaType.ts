/** The kinds of media that a picker offers. */
export const mediaType = {
  PHOTO: 'photo',
  VIDEO: 'video',
  ANY: 'any',
} as const;

export type MediaType = (typeof mediaType)[keyof typeof mediaType];
