/** What stands under a form field whose rule fails. */
export const ValidationMessages = {
  REQUIRED: 'This field is required',
  EMAIL_ADDRESS: 'Please enter a valid email',
  PASSWORD_ERROR_MESSAGE: 'Password should be minimum 8 characters',
  PHONE: 'Please enter a valid phone number',
  ZIPCODE_ERROR_MESSAGE: 'Please enter a valid Zip code. Must be five digits long.',
  BANNED_PASSWORD_ERROR_MESSAGE: 'This password is banned due to commonality. Please choose a different password.',
} as const;
