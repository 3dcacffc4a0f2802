/** What a parent reads when a request gets no usable answer. */
export const requestTexts = {
  unreachable: 'We couldn’t connect. Please check your connection.',
  late: 'We didn’t hear back in time. Please try again.',
  unusable: 'We’re having trouble connecting. Please try again.',
  slip: 'Something went wrong. Please try again.',
} as const;
