import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { appIdentity } from '@/app/appIdentity';
import { RootApp } from '@/app/RootApp';

AppRegistry.registerComponent(appIdentity.name, () => RootApp);
// Expo's own launchers ask for the app under their fixed name.
registerRootComponent(RootApp);
