import { Rectangle, Texture, type TextureSource } from "pixi.js";

/** A part of an image as a texture that measures so much. */
export function partOf(source: TextureSource, frame: Rectangle, width: number, height: number): Texture {
	const texture = new Texture({ source, frame, orig: new Rectangle(0, 0, width, height) });
	// An image never changes its size. It would hold on to all that were ever cut out of it.
	source.off("resize", texture.update, texture);
	return texture;
}
