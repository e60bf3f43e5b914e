import Carrier from "./carrier?worker&inline";

let carrier: Worker | undefined;
const waiting: ((image: ImageBitmap) => void)[] = [];

/**
 * Gets who brings images to the graphics card's memory beside the page, which otherwise stands still while it copies the
 * pixels. From there a texture takes them at once. Ask for him before you draw: he starts while you do.
 */
export function hireCarrier(): (image: ImageBitmap) => Promise<ImageBitmap> {
	if (typeof OffscreenCanvas === "undefined") return (image) => Promise.resolve(image);
	carrier ??= hire();
	const worker = carrier;
	return (image) => {
		worker.postMessage(image, [image]);
		return new Promise((done) => waiting.push(done));
	};
}

function hire(): Worker {
	const worker = new Carrier();
	worker.onmessage = ({ data }: MessageEvent<ImageBitmap>) => waiting.shift()?.(data);
	return worker;
}
