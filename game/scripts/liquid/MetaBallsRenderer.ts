import { type Fluid, type Material, type MeshBuffer, MeshPicture, PIXELS_PER_METRE } from "../../../engine";

/** Half the side of a particle's square, in radii. */
const REACH = 3;

/** Writes a square for each particle of a fluid; each corner carries the particle's centre. */
class MetaBallsAssembler {
	/** A corner's place and its "a_center", two each. */
	readonly floatsPerVert = 4;
	particles: Fluid | null = null;

	fillBuffers(buffer: MeshBuffer): void {
		const count = this.particles?.count ?? 0;
		if (!this.particles || count === 0) return;
		const { positions, radius } = this.particles;
		const half = REACH * radius * PIXELS_PER_METRE;
		buffer.request(4 * count, 6 * count, this.floatsPerVert);
		const { floats, indices } = buffer;
		let f = 0;
		let i = 0;
		for (let k = 0; k < count; k++) {
			const x = positions[k].x * PIXELS_PER_METRE;
			const y = positions[k].y * PIXELS_PER_METRE;
			for (let corner = 0; corner < 4; corner++) {
				floats[f++] = corner & 1 ? x + half : x - half;
				floats[f++] = corner & 2 ? y - half : y + half;
				floats[f++] = x;
				floats[f++] = y;
			}
			const first = 4 * k;
			indices[i++] = first;
			indices[i++] = first + 1;
			indices[i++] = first + 2;
			indices[i++] = first + 1;
			indices[i++] = first + 3;
			indices[i++] = first + 2;
		}
	}
}

/** Draws a fluid as squares that the material melts into one surface. */
export class MetaBallsRenderer extends MeshPicture {
	/** Becomes the material when the component loads. */
	materialWeb: Material | null = null;
	assembler = new MetaBallsAssembler();

	override onLoad(): void {
		if (this.materialWeb) this.material = this.materialWeb;
	}

	/** Draws these particles from now on. */
	SetParticles(particles: Fluid): void {
		this.assembler.particles = particles;
		const { width, height } = this.node;
		this.material?.setProperty("offset", [0, 0]);
		this.material?.setProperty("radius", (particles.radius * PIXELS_PER_METRE) / width);
		this.material?.setProperty("yratio", height / width);
		this.material?.setProperty("reverseRes", [1 / width, 1 / height]);
		this.redraw();
	}

	fill(buffer: MeshBuffer): void {
		this.assembler.fillBuffers(buffer);
	}
}
