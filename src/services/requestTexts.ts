/** What a parent reads when a request gets no usable answer. */
export const requestTexts = {
  unreachable: 'The service could not be reached. Please check your connection.',
  late: 'The service did not answer in time. Please try again.',
  unusable: 'The service gave no usable answer. Please try again.',
  slip: 'Something went wrong. Please try again.',
} as const;
