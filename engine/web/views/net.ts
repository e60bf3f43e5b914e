import { type Mesh, MeshGeometry, Texture } from "pixi.js";
import type { Edge } from "../../skeleton/bend";
import { type Column, columnsOf, type Turn, UNTURNED } from "../../skeleton/turn";
import { type Quad, Shape } from "../placed";
import { columnsWithin, rowsWithin } from "./within";

/** Less than anybody sees of a picture's height. */
const TINY = 1e-4;

/** The cuts of a picture that is never turned. */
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

const keptOf = (from: number, length: number, whole: number) => ({
	from: from / whole,
	to: (from + length) / whole,
});

/** A picture that bends a little more has a few more rows: it needs no other net for them. */
const STEP = 4;

/** A picture cut into rows and columns, whose corners may lie anywhere. */
export class Net {
	readonly mesh: InstanceType<typeof Shape> & Mesh<MeshGeometry>;
	/** What it shows, until that changes. */
	private rows: readonly Edge[] = [];
	private columns: readonly Column[];
	private turned = 0;
	private width = 0;

	/** How many rows it has room for. */
	readonly size: number;

	/** It has room for so many rows, and can be turned aside or not. */
	constructor(
		rows: number,
		readonly turns: boolean,
	) {
		this.columns = turns ? UNTURNED : STRAIGHT;
		const columns = this.columns.length;
		this.size = rows > 2 ? Math.ceil(rows / STEP) * STEP : rows;
		const values = () => new Float32Array(2 * this.size * columns).fill(-1);
		const geometry = new MeshGeometry({
			positions: values(),
			uvs: values(),
			indices: triangles(this.size, columns),
		});
		this.mesh = new Shape({ texture: Texture.EMPTY, geometry }) as typeof this.mesh;
	}

	/** Whether it can show a picture cut into so many rows. */
	holds(rows: number, turns: boolean): boolean {
		return rows <= this.size && (this.turns || !turns);
	}

	/** Takes over what a quad would show. */
	look({ texture, tint, alpha }: Quad): void {
		const { mesh } = this;
		if (mesh.texture !== texture) {
			mesh.texture = texture;
			// Another part of it may be kept.
			this.rows = [];
			this.width = 0;
			mesh.geometry.uvs.fill(-1);
		}
		if (mesh.tint !== tint) mesh.tint = tint;
		mesh.alpha = alpha;
	}

	/** Puts its points where these rows cross the columns of a picture so wide, turned aside or not. */
	lay(whole: readonly Edge[], width: number, turn: Turn | undefined): void {
		const turned = turn?.by ?? 0;
		const isTurnedAnew = this.turned !== turned || this.width !== width;
		if (this.rows === whole && !isTurnedAnew) return;
		const { trim, orig } = this.mesh.texture;
		if (isTurnedAnew) {
			const all = !this.turns ? STRAIGHT : turn ? columnsOf(width, turn) : UNTURNED;
			this.columns = trim ? columnsWithin(all, keptOf(trim.x, trim.width, orig.width)) : all;
		}
		const rows = trim ? rowsWithin(whole, keptOf(trim.y, trim.height, orig.height)) : whole;
		this.rows = whole;
		this.turned = turned;
		this.width = width;
		const { positions, uvs } = this.mesh.geometry;
		const { columns } = this;
		const length = 2 * columns.length;
		let isCutAnew = false;
		// Taken apart by hand: it is done for every limb that moves, in each frame.
		for (let n = 0; n < rows.length; n++) {
			const row = rows[n];
			const left = row[0];
			const x = row[1].x - left.x;
			const y = row[1].y - left.y;
			const down = row[2];
			let place = n * length;
			const isCut = Math.abs(uvs[place + 1] - down) > TINY;
			isCutAnew ||= isCut;
			for (let m = 0; m < columns.length; m++) {
				const column = columns[m];
				positions[place] = left.x + x * column[1];
				positions[place + 1] = -left.y - y * column[1];
				if (isCut) {
					uvs[place] = column[0];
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
