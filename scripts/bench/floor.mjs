/*
 * Builds the smallest app worth comparing with: the same kind of navigators, a signed-in request
 * and a child's name, and nothing else. One template gives the code for browser and phone, which
 * differ in where the token lies and how the backend is addressed. `prepare` writes that code out
 * as a small Expo project in the cache, and the two build functions export it from there. The
 * benchmarks then measure the result beside the real app.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { exportScript } from '../phoneBundle.mjs';
import { bin, root, run } from '../tools.mjs';

const folder = join(root, 'node_modules/.cache/floor');

/** The navigators of the signed-in app around a home that shows nothing but the child's name. */
const emptyHome = ({ module = '', token, service }) => `${module}
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { createElement as draw, useEffect, useState } from 'react';
import { Text } from 'react-native';
const Root = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const ask = async query =>
  fetch('${service}/graphql', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: 'JWT ' + JSON.parse(${token}) },
    body: JSON.stringify({ query }),
  }).then(answer => answer.json());
const user = ask('{ me }');
function Home() {
  const [name, setName] = useState('');
  useEffect(() => void user.then(() => ask('{ children { firstName } }')).then(({ data }) => setName(data.children[0].firstName)), []);
  return draw(Text, null, name);
}
const Empty = () => null;
const names = ['Home', 'Activities', 'Milestones', 'Journal', 'Screenings'];
const Dashboard = () =>
  draw(Tabs.Navigator, null, names.map((name, index) => draw(Tabs.Screen, { key: name, name, component: index ? Empty : Home })));
const Child = () => draw(Inner.Navigator, null, draw(Inner.Screen, { name: 'Dashboard', component: Dashboard }));
registerRootComponent(() =>
  draw(NavigationContainer, null, draw(Root.Navigator, null, draw(Root.Screen, { name: 'Child', component: Child }))));`;

/**
 * The token is given as source text, not as a value: it is pasted into the home and evaluated
 * there with each request.
 */
const inBrowser = emptyHome({ token: 'localStorage.authToken', service: '' });
/**
 * Reading the secure store takes an `await`, which works because the template pastes it into an
 * async function.
 */
const onPhone = emptyHome({
  module: `import { getItemAsync } from 'expo-secure-store';`,
  token: `await getItemAsync('authToken')`,
  service: 'http://localhost:4000',
});

function prepare(name, code) {
  const page = join(folder, name);
  // Starts from an empty folder, so that no earlier export is left to be measured by mistake.
  rmSync(page, { recursive: true, force: true });
  mkdirSync(page, { recursive: true });
  // The project has no packages of its own and finds those of the root further up. Metro reads
  // only below the project and its watched folders, hence the root among them.
  const files = {
    'package.json': JSON.stringify({ name, version: '1.0.0', main: 'index.js' }),
    'app.json': JSON.stringify({ expo: { name, slug: name, web: { bundler: 'metro', output: 'single' } } }),
    'babel.config.js': `module.exports = { presets: ['babel-preset-expo'] };`,
    'metro.config.js': `
      const config = require('expo/metro-config').getDefaultConfig(__dirname);
      config.watchFolders = [${JSON.stringify(root)}];
      module.exports = config;`,
    'index.js': code,
  };
  for (const [file, text] of Object.entries(files)) writeFileSync(join(page, file), text);
  return page;
}

/** What the app is held against: it can't be quicker than this. */
export async function buildFloor() {
  const cwd = prepare('empty-home', inBrowser);
  await run(join(root, bin('expo')), ['export', '--platform', 'web', '--output-dir', 'dist'], { quiet: true, cwd });
}
/**
 * Has to agree with the name and the output folder in `buildFloor`, since the benchmark serves
 * this path without asking where the export went.
 */
export const floorDist = join(folder, 'empty-home/dist');

/** The same home on a phone. */
export const phoneFloor = 'phone-empty-home';
/**
 * The project is written before the export starts. Its name also serves as the bundle's, by which
 * the phone benchmark starts it.
 */
export const buildPhoneFloor = () => exportScript('android', phoneFloor, prepare(phoneFloor, onPhone));
