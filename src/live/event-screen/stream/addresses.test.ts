/*
 * Pins down how channel addresses are ranked, matched to a platform and turned into player
 * addresses, with odd and malformed input among the ordinary. The functions are pure, so each case
 * is a row of input and expected output.
 */
import {
  chooseChannelUrl,
  extractYouTubeChannelHandle,
  extractYouTubeChannelId,
  extractYouTubeVideoId,
  getPlatform,
  getPlayerUrl,
} from './addresses';

const TWITCH = 'https://www.twitch.tv/arena';
const KICK = 'https://kick.com/arena';
const YOUTUBE = 'https://www.youtube.com';
const SHORT = 'https://youtu.be/v1';
/**
 * The file is named "kickoff" on purpose: it must rank as a plain page, below a real Kick channel.
 */
const PAGE = 'https://tv.example/kickoff.html';
const OTHER = 'https://tv.example/one';

// The platform outranks the place in the list: Twitch wins from the last place. Within one
// platform the earlier address wins, as the short YouTube one does, and null is skipped.
test.each([
  [[KICK, `${YOUTUBE}/@arena`, TWITCH], TWITCH],
  [[KICK, SHORT, `${YOUTUBE}/@arena`], SHORT],
  [[PAGE, KICK], KICK],
  [[OTHER, PAGE], PAGE],
  [[null, OTHER], OTHER],
  [[], ''],
])('of %j the channel is "%s"', (urls, chosen) => {
  expect(chooseChannelUrl(urls.map((url) => ({ url })))).toBe(chosen);
});

// The channel is read from the fourth piece between slashes, so "twitch.tv/arena" without a scheme
// gives an empty name. A name stops at the first character outside letters, digits, "_" and "-",
// which drops "&parent=x" and the lone surrogate. Other addresses must begin with http or https.
test.each([
  [TWITCH, 'https://player.twitch.tv/?channel=arena&parent=localhost'],
  [`${TWITCH}&parent=x`, 'https://player.twitch.tv/?channel=arena&parent=localhost'],
  ['twitch.tv/arena', 'https://player.twitch.tv/?channel=&parent=localhost'],
  [KICK, 'https://player.kick.com/arena?muted=false'],
  [`${KICK}?muted=true#`, 'https://player.kick.com/arena?muted=false'],
  ['https://kick.com/..\\..\\login', 'https://player.kick.com/?muted=false'],
  [`${TWITCH}\ud800`, 'https://player.twitch.tv/?channel=arena&parent=localhost'],
  ['https://kickoff.example/one', 'https://kickoff.example/one'],
  [SHORT, SHORT],
  [PAGE, PAGE],
  ['javascript:alert(1)', undefined],
  ['data:text/html,<script>https://</script>', undefined],
  ['intent://pay#Intent;end', undefined],
  ['file:///data/secrets.html', undefined],
])('%s plays at %s', (url, player) => {
  expect(getPlayerUrl(url)).toBe(player);
});

test("a channel's name does not decide its platform", () => {
  expect(getPlatform('https://www.twitch.tv/youtubestars')).toBe('twitch');
});

test.each([
  ['/watch?list=7&v=v1&t=5', { videoId: 'v1' }],
  ['/@arena/live', { handle: 'arena' }],
  ['/@arena?si=7', { handle: 'arena' }],
  ['/c/arena', { handle: 'arena' }],
  ['/channel/UC1/live', { channelId: 'UC1' }],
  ['/clips', {}],
  ['/watch?v=..', {}],
])('the YouTube path %s names %j', (path, named) => {
  // toEqual passes over undefined fields, so a row also demands that the extractors it does not
  // mention find nothing.
  const url = YOUTUBE + path;
  expect({
    videoId: extractYouTubeVideoId(url),
    handle: extractYouTubeChannelHandle(url),
    channelId: extractYouTubeChannelId(url),
  }).toEqual(named);
});
