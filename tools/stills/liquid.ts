import { engine, FilmCamera, type LiquidSprite, MeshBuffer } from "../../engine";
import { css, n, nextId } from "./markup";

/** Numbers for a corner: its place, and the centre of its spot. Each spot has four corners. */
const PER_CORNER = 4;
const PER_SPOT = 4 * PER_CORNER;
/** The corners of a spot's square lie so many radii away from its centre. */
const REACH = 3;
/** So many of the spots have a bubble in them. */
const BUBBLES = 0.05;

/** What a camera films for a liquid, as drops that melt together: plainer than the screen's, in the same place. */
export function liquid({ picture, node }: LiquidSprite): string {
	const camera = engine.scene
		.descendants()
		.map((one) => one.get(FilmCamera))
		.find((one) => one?.targetTexture && one.targetTexture === picture);
	const { subject, orthoSize = 1 } = camera ?? {};
	if (!picture || !camera || !subject?.node.inPlay) return "";
	const buffer = new MeshBuffer();
	subject.fill(buffer);
	if (buffer.vertexCount === 0) return "";
	const zoom = node.height / (2 * orthoSize);
	const middle = camera.node.toWorld();
	const [x, y] = [(0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height];
	const radius = (Math.abs(buffer.floats[0] - buffer.floats[2]) / REACH) * zoom;
	const drops: string[] = [];
	const bubbles: string[] = [];
	for (let i = 0; i < (buffer.vertexCount / 4) * PER_SPOT; i += PER_SPOT) {
		const [cx, cy] = [buffer.floats[i + 2] - middle.x, buffer.floats[i + 3] - middle.y];
		drops.push(`<circle cx="${n(x + cx * zoom)}" cy="${n(-y - cy * zoom)}" r="${n(radius * 1.5)}"/>`);
		if (Math.abs(Math.sin(i) * 1e4) % 1 < BUBBLES)
			bubbles.push(
				`<circle cx="${n(x + cx * zoom)}" cy="${n(-y - cy * zoom)}" r="${n(radius * (0.4 + (i % 5) * 0.12))}"/>`,
			);
	}
	const id = nextId();
	const blur = `<feGaussianBlur stdDeviation="${n(radius * 0.6)}"/>`;
	const edge = `<feComponentTransfer result="all"><feFuncA type="linear" slope="8" intercept="-3.5"/></feComponentTransfer>`;
	const light = whiteTop(26, 0.16) + whiteTop(8, 0.62);
	const merged = `<feMerge><feMergeNode in="all"/><feMergeNode in="top26"/><feMergeNode in="top8"/></feMerge>`;
	return `<filter id="${id}" color-interpolation-filters="sRGB">${blur}${edge}${light}${merged}</filter><g filter="url(#${id})" opacity="0.9" fill="${css(node.color)}">${drops.join("")}</g><g fill="#ffffff" opacity="0.34">${bubbles.join("")}</g>`;
}

/** What lies so near under the surface is paler, by that share. */
const whiteTop = (depth: number, share: number) =>
	`<feOffset in="all" dy="${depth}" result="low"/><feComposite in="all" in2="low" operator="out"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 ${share} 0" result="top${depth}"/>`;
