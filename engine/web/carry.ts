import Carrier from "./carrier?worker&inline";

let carrier: Worker | undefined;
const waiting: ((image: ImageBitmap) => void)[] = [];

/**
 * Brings an image to the graphics card's memory beside the page, which otherwise stands still while it copies the
 * pixels. From there a texture takes it at once.
 */
export function carry(image: ImageBitmap): Promise<ImageBitmap> {
	if (typeof OffscreenCanvas === "undefined") return Promise.resolve(image);
	carrier ??= hire();
	carrier.postMessage(image, [image]);
	return new Promise((done) => waiting.push(done));
}

function hire(): Worker {
	const worker = new Carrier();
	worker.onmessage = ({ data }: MessageEvent<ImageBitmap>) => waiting.shift()?.(data);
	return worker;
}
