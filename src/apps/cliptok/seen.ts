/**
 * How many people see a clip that brings its song these streams. About one in six of them plays the song, three times in
 * the next weeks. Together with those who would have seen the clip anyway, its viewers always outnumber the streams.
 */
export const viewsWith = (streams: number, anyway: number): number => anyway + 2 * Math.max(0, streams);
