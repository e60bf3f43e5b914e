// Runs beside the page.

addEventListener("message", ({ data: image }: MessageEvent<ImageBitmap>) => {
	const canvas = new OffscreenCanvas(image.width, image.height);
	const pen = canvas.getContext("2d");
	pen?.drawImage(image, 0, 0);
	// A browser without such a canvas gets its image back as it was.
	const carried = pen ? canvas.transferToImageBitmap() : image;
	postMessage(carried, { transfer: [carried] });
});
