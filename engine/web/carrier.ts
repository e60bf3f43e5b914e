// Runs beside the page.

addEventListener("message", async ({ data: { id, image } }: MessageEvent<Order>) => {
	try {
		const carried = carry(image instanceof Blob ? await createImageBitmap(image) : image);
		postMessage({ id, image: carried } satisfies Delivery, { transfer: [carried] });
	} catch {
		postMessage({ id } satisfies Delivery);
	}
});

/** An image to be carried, or the file of one. */
export interface Order {
	readonly id: number;
	readonly image: ImageBitmap | Blob;
}

/** Without an image when the file has none. */
export interface Delivery {
	readonly id: number;
	readonly image?: ImageBitmap;
}

function carry(image: ImageBitmap): ImageBitmap {
	const canvas = new OffscreenCanvas(image.width, image.height);
	const pen = canvas.getContext("2d");
	pen?.drawImage(image, 0, 0);
	// A browser without such a canvas gets its image back as it was.
	return pen ? canvas.transferToImageBitmap() : image;
}

// The first canvas takes long. It is made while the page still draws the first image.
const first = new OffscreenCanvas(1, 1);
first.getContext("2d")?.fillRect(0, 0, 1, 1);
first.transferToImageBitmap();
