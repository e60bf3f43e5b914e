import { Component } from "../core/component";

/** Values by name that a mesh's shader reads. */
export class Material {
	readonly values: Record<string, number | readonly number[]> = {};

	/** Sets a value. */
	setProperty(name: string, value: number | readonly number[]): void {
		this.values[name] = value;
	}
}

/** Where a mesh writes its corners and triangles for a frame. */
export class MeshBuffer {
	/** The values of the corners, and the corners of the triangles, in threes. */
	floats = new Float32Array(0);
	indices = new Uint16Array(0);
	/** How much of both belongs to this frame. */
	vertexCount = 0;
	indexCount = 0;

	/** Makes room for a frame's geometry; what was there is forgotten. */
	request(vertices: number, indices: number, floatsPerVertex: number): void {
		if (this.floats.length < vertices * floatsPerVertex)
			this.floats = new Float32Array(vertices * floatsPerVertex);
		if (this.indices.length < indices) this.indices = new Uint16Array(indices);
		this.vertexCount = vertices;
		this.indexCount = indices;
	}
}

/** A picture with a geometry of its own, in pixels of world space. Only a camera shows it. */
export abstract class MeshPicture extends Component {
	/** What its shader reads besides. */
	material: Material | null = null;

	/** Writes the frame's geometry: for each corner its place, and the centre of its spot. */
	abstract fill(buffer: MeshBuffer): void;
}
