import { SafeAreaProvider } from 'react-native-safe-area-context';

import { App } from '@/app/App';
import { DialogHost } from '@/platform/DialogHost';
import { TouchShield } from '@/platform/touchPause';

export function RootApp() {
  return (
    <SafeAreaProvider>
      <TouchShield>
        <App />
        <DialogHost />
      </TouchShield>
    </SafeAreaProvider>
  );
}
