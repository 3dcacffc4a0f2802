/*
 * Frames the shared reset-link form as a titled screen; without props, the form takes its
 * signed-out behaviour.
 */
import { authConst } from '@/auth/authConst';
import { ForgotPasswordComponent } from '@/auth/login/ForgotPasswordComponent';
import { FormScreen } from '@/components/form/FormScreen';

export function ForgotPassword() {
  return (
    <FormScreen title={authConst.login.forgotPassword}>
      <ForgotPasswordComponent />
    </FormScreen>
  );
}
