export function listenTo(_canvas: HTMLCanvasElement): void {}
