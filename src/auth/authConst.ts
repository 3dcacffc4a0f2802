/** The texts of the account forms. */
export const authConst = {
  login: {
    existing_account: 'Login to Existing Account',
    email: 'Email',
    required: 'This is required.',
    password: 'Password',
    logIn: 'Log In',
    forgotPassword: 'Forgot Password?',
    or: 'Or',
    signUp: 'Sign Up',
    resetLink: 'Send Reset Link',
    emailExample: 'e.g. sam@example.com',
    passwordHint: 'enter password',
    refused: 'We couldn’t log you in. Please try again.',
    unavailable: 'We couldn’t load your account. Please log in again.',
  },
  register: {
    createAccount: 'Create an Account',
    yourName: 'Your Name',
    readAgree: 'I have read and agree to the',
    bioMetric: 'For extra account security, activate biometric authentication',
    alreadyAccount: 'Already have an account?',
    logIn: 'Login',
    nameExample: 'e.g. Sam Taylor',
    privacyPolicy: 'Privacy Policy',
    terms: 'Terms & Conditions',
    perhapsRegistered: {
      title: 'You may already have an account',
      // A function among plain strings, so it has to be called with the text of the refusal. That
      // text comes first, then an empty line, then the explanation: "Email taken." would stand
      // alone above "It may be the one you just tried to create".
      message: (refusal: string) =>
        `${refusal}\n\nIt may be the one you just tried to create: we lost the connection before we could tell you. ` +
        'Try logging in with the same email and password.',
    },
    biometricNeeded: {
      title: 'Authentication Required',
      message: 'Please provide Biometric Authentication to create account',
    },
  },
  forgotPassword: {
    sentTitle: 'Reset link sent to your email',
    sentMessage: 'Click on the link sent to your email and reset the password!',
  },
  accountDeleted: {
    title: 'Your Account Has Been Successfully Deleted',
    // The address is passed in, which keeps this file free of imports; the landing screen hands
    // over config.supportEmail. It lands in the middle of the last sentence as it is, so it should
    // come without a full stop or spaces around it.
    message: (supportEmail: string) =>
      'You will receive an email confirmation shortly. We are sorry to see you go. ' +
      `Please let us know at ${supportEmail} if there is any way we could have improved your experience.`,
  },
} as const;
