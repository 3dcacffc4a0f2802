/*
 * Frames the reset form in the shared form screen, titled with the login text "Forgot Password?".
 */
import { authConst } from '@/auth/authConst';
import { ForgotPasswordComponent } from '@/auth/ForgotPasswordComponent';
import { FormScreen } from '@/auth/FormScreen';

export function ForgotPassword() {
  return (
    <FormScreen title={authConst.login.forgotPassword}>
      <ForgotPasswordComponent />
    </FormScreen>
  );
}
