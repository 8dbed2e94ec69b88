import './touchRoom.css';

/** Browsers have no such property. The style sheet sees by itself what is missing. */
export const touchRoom = (_height: number, _width?: number): object => ({ dataSet: { touchRoom: '' } });

export const touchRoomInRow = (_height: number): object => ({ dataSet: { touchRoom: 'row' } });
