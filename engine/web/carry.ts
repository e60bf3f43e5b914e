import type { Delivery, Order } from "./carrier";
import Carrier from "./carrier?worker&inline";

let carrier: Worker | undefined;
let lastId = 0;
const waiting = new Map<number, (image?: ImageBitmap) => void>();

/**
 * Gets who brings images, or the files of some, to the graphics card's memory beside the page, which otherwise stands
 * still while it decodes and copies. From there a texture takes them at once. Ask for him before you draw: he starts
 * while you do.
 */
export function hireCarrier(): (image: ImageBitmap | Blob) => Promise<ImageBitmap> {
	if (typeof OffscreenCanvas === "undefined")
		return async (image) => (image instanceof Blob ? createImageBitmap(image) : image);
	carrier ??= hire();
	const worker = carrier;
	return (image) => {
		const id = ++lastId;
		worker.postMessage({ id, image } satisfies Order, image instanceof Blob ? [] : [image]);
		return new Promise((done, fail) =>
			waiting.set(id, (carried) => (carried ? done(carried) : fail(new Error("this file holds no picture")))),
		);
	};
}

function hire(): Worker {
	const worker = new Carrier();
	worker.onmessage = ({ data: { id, image } }: MessageEvent<Delivery>) => {
		waiting.get(id)?.(image);
		waiting.delete(id);
	};
	return worker;
}
