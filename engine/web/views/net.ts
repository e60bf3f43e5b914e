import { type Mesh, MeshGeometry, Texture } from "pixi.js";
import type { Edge } from "../../skeleton/bend";
import type { Column } from "../../skeleton/turn";
import { type Quad, Shape } from "../placed";

/** Less than anybody sees of a picture's height. */
const TINY = 1e-4;

/** The triangles between the points of so many rows. */
const triangles = (rows: number, columns: number) =>
	new Uint32Array(
		Array.from({ length: (rows - 1) * (columns - 1) }, (_, i) => {
			const corner = Math.floor(i / (columns - 1)) * columns + (i % (columns - 1));
			return [0, 1, columns, 1, columns + 1, columns].map((next) => corner + next);
		}).flat(),
	);

/** A picture cut into rows and columns, whose corners may lie anywhere. */
export class Net {
	readonly mesh: InstanceType<typeof Shape> & Mesh<MeshGeometry>;
	/** What it shows, until that changes. */
	private rows: readonly Edge[] = [];
	private turned = 0;

	constructor(
		private readonly most: number,
		readonly columns: number,
	) {
		const values = () => new Float32Array(2 * most * columns);
		const geometry = new MeshGeometry({
			positions: values(),
			uvs: values(),
			indices: triangles(most, columns),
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

	/** Puts its points where these rows and columns cross; `turned` tells one set of columns from another. */
	lay(rows: readonly Edge[], turned: number, columns: () => readonly Column[]): void {
		if (this.rows === rows && this.turned === turned) return;
		this.rows = rows;
		this.turned = turned;
		const { positions, uvs } = this.mesh.geometry;
		const across = columns();
		let place = 0;
		let isCutAnew = false;
		for (let n = 0; n < this.most; n++) {
			// What isn't needed lies folded up at the end.
			const [left, right, down, wide] = rows[Math.min(n, rows.length - 1)];
			for (const [from, at] of across) {
				positions[place] = left.x + (right.x - left.x) * at;
				positions[place + 1] = -left.y - (right.y - left.y) * at;
				const u = 0.5 + (from - 0.5) * wide;
				isCutAnew ||= Math.abs(uvs[place] - u) > TINY || Math.abs(uvs[place + 1] - down) > TINY;
				uvs[place] = u;
				uvs[place + 1] = down;
				place += 2;
			}
		}
		this.mesh.geometry.getBuffer("aPosition").update();
		if (isCutAnew) this.mesh.geometry.getBuffer("aUV").update();
	}
}
