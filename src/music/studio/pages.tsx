/** The pages of the studio come in one piece: whoever is making a song waits for none of them. */
export { CollabMenu } from './collabs/collab-menu';
export { SampleBrowser } from './samples/sample-browser';
export { SampleCatalog } from './samples/sample-catalog';
export { SongReceipt } from './song-receipt';
export { StudioSession } from './studio-session';
export { MarketForecast } from './trends/trends-view';
