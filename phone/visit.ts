import { screen } from '@testing-library/react-native/pure';
import { createElement } from 'react';
import { pause } from '@/testing/mount';
import { App, focusedScreen, screenOf } from './app';
import { mountOnPhone, press, type, until } from './drive';
import { device } from './native/bridge';
import { sendBackKey, sendLink } from './native/system';
import { outside } from './outside';

/** A sheet takes no press while it slides in. */
export const SLIDE_MS = 500;

export const { control } = outside.operator;
export const byId = (testId: string) => () => screen.queryByTestId(testId);
export const byText = (text: string | RegExp) => () => screen.queryAllByText(text)[0];

afterEach(async () => expect(await control.complaints()).toEqual([]));

/** Starts the app as it is after its installation, and refuses to be tracked. */
export async function startApp() {
  mountOnPhone(createElement(App));
  const refuse = await until(() => device.dialogs[0]?.buttons['Odrzuć']);
  refuse();
}

export async function openLink(link: string, text: string | RegExp) {
  sendLink(`kelvaro:/${link}`);
  await until(() => focusedScreen() === screenOf(link));
  await until(byText(text));
  // What the screen has asked for renders under the guards too.
  await control.requests();
  await pause(100);
}

/** Opens a sheet by a press, and closes it with the back key. */
export async function visitSheet(opener: string, sheet: string) {
  await press(byId(opener));
  await until(byId(sheet));
  await pause(SLIDE_MS);
  sendBackKey();
  await until(() => !screen.queryByTestId(sheet));
}

/** The customer has a letter, and a free bet that pops up and is left for later. */
export async function signIn() {
  await control.giveOffer({ id: 107, offerValue: 5 });
  await control.customer({
    id: 107,
    messages: [{ group: 'INFORMATION', subject: 'Witaj z powrotem!' }],
  });
  await openLink('/login', /Zaloguj się/);
  await type(byId('login-username-input'), 'karol');
  await type(byId('login-password-input'), 'Haslo1!a');
  await press(byId('login-submit-button'));
  await until(byText('Nie teraz'));
  await pause(SLIDE_MS);
  await press(byText('Nie teraz'));
  await until(() => focusedScreen() === screenOf('/'));

  await until(byId('offer-decline'));
  await pause(SLIDE_MS);
  await press(byId('offer-decline'));
  await until(() => !screen.queryByTestId('offer-decline'));
}
