import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { createRequire } from "node:module";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type RenderedImage, Resvg, type ResvgRenderOptions } from "@resvg/resvg-js";
import subset from "subset-font";
import type { Rect } from "../../engine";

/** The family name of the game's font. */
export const FONT = "ZCOOL KuaiLe";
const PACKED = "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2";

const range = (from: number, to: number) =>
	String.fromCharCode(...Array.from({ length: to - from }, (_, i) => from + i));

/** The game's font, unpacked for the renderer, which reads files alone. */
async function unpackFont(): Promise<string> {
	const source = readFileSync(createRequire(import.meta.url).resolve(PACKED));
	const all = range(0x20, 0x3000) + range(0x3000, 0xa000) + range(0xff00, 0xfff0);
	const file = join(tmpdir(), `game-font-${process.pid}.ttf`);
	process.on("exit", () => rmSync(file, { force: true }));
	writeFileSync(file, await subset(source, all, { targetFormat: "sfnt" }));
	return file;
}
let font: Promise<string> | undefined;

/** Draws an SVG document, or a part of it; texts are in the game's own font. */
export async function render(svg: string, crop?: ResvgRenderOptions["crop"]): Promise<RenderedImage> {
	const fontFiles = svg.includes("<text") ? [await (font ??= unpackFont())] : [];
	const options = { crop, font: { fontFiles, loadSystemFonts: false, defaultFontFamily: FONT } };
	return new Resvg(svg, options).render();
}

/** How far what markup shows reaches beyond a box of that size. */
export function overhang(markup: string, width: number, height: number): number {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${markup}</svg>`;
	const box = new Resvg(svg, { font: { loadSystemFonts: false } }).getBBox();
	return box ? Math.max(-box.x, -box.y, box.x + box.width - width, box.y + box.height - height) : 0;
}

/** A part of what markup shows, as an image: cut out by a frame, faded things beside it would break the renderer. */
export function cutOut(markup: string, { x, y, width, height }: Rect, room: number): string {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${3 * room}" height="${3 * room}"><g transform="translate(${room} ${room})">${markup}</g></svg>`;
	const [left, top] = [Math.round(room + x), Math.round(room + y)];
	const crop = { left, top, right: left + Math.ceil(width), bottom: top + Math.ceil(height) };
	const png = new Resvg(svg, { crop, font: { loadSystemFonts: false } }).render().asPng();
	return `<image width="${width}" height="${height}" preserveAspectRatio="none" href="data:image/png;base64,${png.toString("base64")}"/>`;
}

/** Turns an SVG document, or a part of it, into a PNG file. */
export async function toPng(svg: string, crop?: ResvgRenderOptions["crop"]): Promise<Buffer> {
	return (await render(svg, crop)).asPng();
}
