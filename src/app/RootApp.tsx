/*
 * Wraps the app in what surrounds every screen: the safe area, the window's edges, gestures and
 * the touch shield. `DialogHost` stands beside `DrawingGuard` and not inside it, so dialogs can
 * still appear when the guard has replaced the app with its text. Both lie within the touch
 * shield.
 */
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { App } from '@/app/App';
import { DrawingGuard } from '@/app/DrawingGuard';
import { DialogHost } from '@/platform/DialogHost';
import { WindowEdges } from '@/platform/edges';
import { GestureRoot } from '@/platform/GestureRoot';
import { TouchShield } from '@/platform/touchPause';

export function RootApp() {
  return (
    // Measuring first would leave the page white for a moment after the start picture.
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <WindowEdges>
        <GestureRoot>
          <TouchShield>
            <DrawingGuard>
              <App />
            </DrawingGuard>
            <DialogHost />
          </TouchShield>
        </GestureRoot>
      </WindowEdges>
    </SafeAreaProvider>
  );
}
