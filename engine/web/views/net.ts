import { type Mesh, MeshGeometry, Texture } from "pixi.js";
import type { Edge } from "../../skeleton/bend";
import { COLUMNS, type Column, columnsOf, type Turn } from "../../skeleton/turn";
import { type Quad, Shape } from "../placed";

/** Less than anybody sees of a picture's height. */
const TINY = 1e-4;

/** The cuts of a picture that isn't turned. */
const STRAIGHT: readonly Column[] = [
	[0, 0],
	[1, 1],
];

const known = new Map<number, Uint32Array>();

/** The triangles between the points of so many rows: the same for all nets of that size. */
function triangles(rows: number, columns: number): Uint32Array {
	const key = rows * 100 + columns;
	let corners = known.get(key);
	if (corners) return corners;
	corners = new Uint32Array(6 * (rows - 1) * (columns - 1));
	let place = 0;
	for (let row = 0; row < rows - 1; row++)
		for (let column = 0; column < columns - 1; column++) {
			const corner = row * columns + column;
			for (const next of [0, 1, columns, 1, columns + 1, columns]) corners[place++] = corner + next;
		}
	known.set(key, corners);
	return corners;
}

/** A picture cut into rows and columns, whose corners may lie anywhere. */
export class Net {
	readonly mesh: InstanceType<typeof Shape> & Mesh<MeshGeometry>;
	/** What it shows, until that changes. */
	private rows: readonly Edge[] = [];
	private columns = STRAIGHT;
	private turned = 0;
	private width = 0;

	/** `isRound` says whether it will ever be turned aside. */
	constructor(rows: number, isRound: boolean) {
		const columns = isRound ? COLUMNS : STRAIGHT.length;
		const values = () => new Float32Array(2 * rows * columns).fill(-1);
		const geometry = new MeshGeometry({
			positions: values(),
			uvs: values(),
			indices: triangles(rows, columns),
		});
		this.mesh = new Shape({ texture: Texture.EMPTY, geometry }) as typeof this.mesh;
	}

	/** Takes over what a quad would show. */
	look({ texture, tint, alpha }: Quad): void {
		const { mesh } = this;
		if (mesh.texture !== texture) mesh.texture = texture;
		if (mesh.tint !== tint) mesh.tint = tint;
		mesh.alpha = alpha;
		mesh.visible = true;
	}

	/** Puts its points where these rows cross the columns of a picture so wide, turned aside or not. */
	lay(rows: readonly Edge[], width: number, turn: Turn | undefined): void {
		const turned = turn?.by ?? 0;
		const isTurnedAnew = this.turned !== turned || this.width !== width;
		if (this.rows === rows && !isTurnedAnew) return;
		if (isTurnedAnew && turn) this.columns = columnsOf(width, turn);
		this.rows = rows;
		this.turned = turned;
		this.width = width;
		const { positions, uvs } = this.mesh.geometry;
		const length = 2 * this.columns.length;
		let isCutAnew = false;
		for (let n = 0; n < rows.length; n++) {
			const [left, right, down, wide] = rows[n];
			const [x, y] = [right.x - left.x, right.y - left.y];
			let place = n * length;
			const start = 0.5 - wide / 2;
			const isCut = Math.abs(uvs[place] - start) > TINY || Math.abs(uvs[place + 1] - down) > TINY;
			isCutAnew ||= isCut;
			for (const [from, at] of this.columns) {
				positions[place] = left.x + x * at;
				positions[place + 1] = -left.y - y * at;
				if (isCut) {
					uvs[place] = start + from * wide;
					uvs[place + 1] = down;
				}
				place += 2;
			}
		}
		// What isn't needed lies folded up at the end.
		const last = (rows.length - 1) * length;
		for (let place = rows.length * length; place < positions.length; place += length)
			positions.copyWithin(place, last, last + length);
		this.mesh.geometry.getBuffer("aPosition").update();
		if (isCutAnew) this.mesh.geometry.getBuffer("aUV").update();
	}
}
