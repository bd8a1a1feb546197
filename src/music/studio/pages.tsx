/** All pages of the studio are loaded together, so that the player never has to wait between them. */
export { CollabMenu } from './collabs/collab-menu';
export { SampleBrowser } from './samples/sample-browser';
export { SampleCatalog } from './samples/sample-catalog';
export { SongReceipt } from './song-receipt';
export { StudioSession } from './studio-session';
export { MarketForecast } from './trends/trends-view';
