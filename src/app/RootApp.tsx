import { SafeAreaProvider } from 'react-native-safe-area-context';

import { App } from '@/app/App';
import { DialogHost } from '@/platform/DialogHost';

export function RootApp() {
  return (
    <SafeAreaProvider>
      <App />
      <DialogHost />
    </SafeAreaProvider>
  );
}
