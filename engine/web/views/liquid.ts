/*
 * Shows moving particles as one body of liquid, in two passes. Before each draw the camera's view
 * renders its subject's mesh as soft spots into a texture that belongs to the film; the sprite's
 * view then samples that texture and colours the places where the spots add up to enough. The two
 * views meet only in the map from films to textures, and whichever asks first creates the texture.
 */
import {
	Buffer,
	BufferUsage,
	Container,
	Geometry,
	GlProgram,
	Mesh,
	RenderTexture,
	Shader,
	Texture,
	UniformGroup,
	type WebGLRenderer,
} from "pixi.js";
import { clock } from "../../core/clock";
import type { Film } from "../../film/Film";
import { FilmCamera } from "../../film/FilmCamera";
import { LiquidSprite } from "../../film/LiquidSprite";
import { MeshBuffer } from "../../film/MeshPicture";
import type { View } from "../painted";
import { type Painter, paints } from "../painter";
import { Group, Shape } from "../placed";

/** Spots are soft, so half the film's pixels show the same and cost a quarter. */
const RESOLUTION = 0.5;
/**
 * The place of a corner, x and y, then the centre of its spot: 16 bytes in all, with the centre at
 * byte 8.
 */
const FLOATS_PER_VERTEX = 4;

const films = new WeakMap<Film, RenderTexture>();

function textureOf(film: Film): RenderTexture {
	let texture = films.get(film);
	// A destroyed texture is replaced, so a camera can go on filming after a sprite has taken the
	// texture with it.
	if (!texture || texture.destroyed) {
		texture = RenderTexture.create({ width: film.width, height: film.height, resolution: RESOLUTION });
		films.set(film, texture);
	}
	return texture;
}

/** Each particle adds a soft spot that fades to nothing at three of its radii. */
const SPOTS = {
	vertex: `
		in vec2 aPosition;
		in vec2 a_center;
		out vec2 vAway;
		uniform mat3 uProjectionMatrix;
		uniform mat3 uWorldTransformMatrix;
		uniform mat3 uTransformMatrix;
		void main() {
			vAway = aPosition - a_center;
			vec3 place = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0);
			gl_Position = vec4(place.xy, 0.0, 1.0);
		}`,
	fragment: `
		in vec2 vAway;
		uniform vec2 uOffset;
		uniform vec2 uReverseRes;
		uniform float uRadius;
		uniform float uYratio;
		void main() {
			vec2 away = (vAway * uReverseRes + uOffset) * vec2(1.0, uYratio) / (3.0 * uRadius);
			float near = max(0.0, 1.0 - dot(away, away));
			gl_FragColor = vec4(0.5 * near * near);
		}`,
};

/** Where the spots add up to enough, there is liquid: foam on its surface, light beneath it, and bubbles that rise. */
const SURFACE = {
	vertex: `
		in vec2 aPosition;
		in vec2 aUV;
		out vec2 vUV;
		uniform mat3 uProjectionMatrix;
		uniform mat3 uWorldTransformMatrix;
		uniform mat3 uTransformMatrix;
		void main() {
			vUV = aUV;
			vec3 place = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0);
			gl_Position = vec4(place.xy, 0.0, 1.0);
		}`,
	fragment: `
		in vec2 vUV;
		uniform sampler2D uFilm;
		uniform vec4 uColor;
		uniform vec2 uAbove;
		uniform vec2 uCells;
		uniform float uRisen;
		// A number from 0 to 1 for each cell, without a sine: phones compute those in their own ways.
		float chance(vec2 cell) {
			return fract(dot(cell, vec2(0.7549, 0.5698)));
		}
		void main() {
			float amount = texture2D(uFilm, vUV).r;
			float inside = smoothstep(0.42, 0.5, amount);
			float above = texture2D(uFilm, vUV + uAbove).r;
			float farAbove = texture2D(uFilm, vUV + 3.0 * uAbove).r;
			float rim = 1.0 - smoothstep(0.5, 0.8, amount);
			float foam = 1.0 - smoothstep(0.2, 0.45, above);
			float glow = 1.0 - smoothstep(0.3, 0.6, farAbove);
			vec2 place = vUV * uCells;
			float column = floor(place.x);
			place.y += uRisen * (1.0 + floor(3.0 * chance(vec2(column, 0.0)))) + 7.0 * chance(vec2(column, 3.0));
			vec2 cell = floor(place);
			float one = chance(cell);
			vec2 away = fract(place) - vec2(0.25 + 0.5 * chance(cell.yx), 0.5);
			float size = 0.06 + 0.1 * one;
			float bubble = step(0.35, one) * (1.0 - smoothstep(size * 0.8, size, length(away))) * smoothstep(0.5, 0.7, above);
			vec3 color = mix(uColor.rgb, vec3(uColor.a), min(1.0, 0.2 * rim + 0.5 * foam + 0.14 * glow + 0.32 * bubble));
			gl_FragColor = vec4(color, uColor.a) * inside * 0.9;
		}`,
	preferredFragmentPrecision: "highp" as const,
};
/** The side of the cells in which the bubbles rise, in pixels, and the milliseconds that the slowest needs for one. */
const BUBBLE_CELL = 48;
const RISING = 2400;
/** After so many cells they begin anew: numbers must stay small. */
const RISES = 64;

/** Films a mesh before each draw. */
class FilmCameraView implements View {
	/**
	 * Stays empty: the camera itself shows nothing on the screen.
	 */
	readonly body = new Group();
	private readonly buffer = new MeshBuffer();
	private readonly vertices = new Buffer({
		data: new Float32Array(0),
		usage: BufferUsage.VERTEX | BufferUsage.COPY_DST,
	});
	private readonly indices = new Buffer({
		data: new Uint16Array(0),
		usage: BufferUsage.INDEX | BufferUsage.COPY_DST,
	});
	private readonly values = new UniformGroup({
		uOffset: { value: new Float32Array(2), type: "vec2<f32>" },
		uReverseRes: { value: new Float32Array(2), type: "vec2<f32>" },
		uRadius: { value: 1, type: "f32" },
		uYratio: { value: 1, type: "f32" },
	});
	private readonly geometry = new Geometry({
		attributes: {
			aPosition: { buffer: this.vertices, format: "float32x2", stride: FLOATS_PER_VERTEX * 4, offset: 0 },
			a_center: { buffer: this.vertices, format: "float32x2", stride: FLOATS_PER_VERTEX * 4, offset: 8 },
		},
		indexBuffer: this.indices,
	});
	private readonly mesh = new Mesh({
		geometry: this.geometry,
		shader: new Shader({ glProgram: GlProgram.from(SPOTS), resources: { values: this.values } }),
	});
	/**
	 * Holds the mesh apart from the body, so that it is drawn into the film and not into the
	 * scene. For the same reason destroy has to clear it away itself.
	 */
	private readonly scene = new Container();
	private readonly film = (renderer: WebGLRenderer) => this.take(renderer);

	constructor(
		private readonly camera: FilmCamera,
		private readonly painter: Painter,
	) {
		// Spots must add up where they overlap. Without an offset, a single one gives 0.28 halfway
		// to its edge, below the 0.42 where liquid begins; two of them give 0.56 there, which is
		// fully inside.
		this.mesh.blendMode = "add";
		this.scene.addChild(this.mesh);
		painter.beforeDraw.add(this.film);
	}

	update(): void {}

	destroy(): void {
		// Goes first, so that no later draw films a scene that has been destroyed.
		this.painter.beforeDraw.delete(this.film);
		this.scene.destroy({ children: true });
		// The flag destroys the two buffers along with the geometry.
		this.geometry.destroy(true);
	}

	private take(renderer: WebGLRenderer): void {
		const { subject, targetTexture: film, orthoSize, node } = this.camera;
		// Without a subject or a film, or with the camera out of play, nothing is rendered and the
		// texture keeps its last picture.
		if (!subject || !film || !node.inPlay) return;
		const { buffer, mesh, values } = this;
		buffer.request(0, 0, FLOATS_PER_VERTEX);
		if (subject.node.inPlay) subject.fill(buffer);
		// An empty mesh is hidden, but the render below still runs: it clears the film, where the
		// last spots would otherwise remain.
		mesh.visible = buffer.indexCount > 0;
		if (mesh.visible) {
			// Only the filled part of the buffer is handed over, as a view on the same memory and
			// not a copy.
			this.vertices.data = buffer.floats.subarray(0, buffer.vertexCount * FLOATS_PER_VERTEX);
			this.indices.data = buffer.indices.subarray(0, buffer.indexCount);
			const { offset, reverseRes, radius, yratio } = subject.material?.values ?? {};
			Object.assign(values.uniforms, {
				uOffset: offset ?? [0, 0],
				uReverseRes: reverseRes ?? [1, 1],
				uRadius: radius ?? 1,
				uYratio: yratio ?? 1,
			});
			// The camera sees orthoSize units above and below its middle: a film 640 high with an
			// orthoSize of 160 has a zoom of 2. The world's y points upwards and the film's
			// downwards, hence the negative scale. Whatever stands where the camera does lands in
			// the middle of the film.
			const zoom = film.height / (2 * orthoSize);
			const { x, y } = node.toWorld();
			mesh.scale.set(zoom, -zoom);
			mesh.position.set(film.width / 2 - x * zoom, film.height / 2 + y * zoom);
		}
		renderer.render({ container: this.scene, target: textureOf(film), clearColor: [0, 0, 0, 0] });
	}
}

/** Shows a film of spots as a liquid. */
class LiquidSpriteView implements View {
	/**
	 * The buffer works on this same array. Changing it in place isn't noticed, so update has to
	 * tell the buffer.
	 */
	private readonly corners = new Float32Array(8);
	private readonly vertices = new Buffer({
		data: this.corners,
		usage: BufferUsage.VERTEX | BufferUsage.COPY_DST,
	});
	private readonly geometry = new Geometry({
		attributes: {
			aPosition: { buffer: this.vertices, format: "float32x2" },
			aUV: { buffer: new Float32Array([0, 0, 1, 0, 1, 1, 0, 1]), format: "float32x2" },
		},
		indexBuffer: new Uint16Array([0, 1, 2, 0, 2, 3]),
	});
	private readonly values = new UniformGroup({
		uAbove: { value: new Float32Array(2), type: "vec2<f32>" },
		uCells: { value: new Float32Array(2), type: "vec2<f32>" },
		uRisen: { value: 0, type: "f32" },
	});
	private readonly shader = new Shader({
		glProgram: GlProgram.from(SURFACE),
		resources: { values: this.values, uFilm: Texture.EMPTY.source },
	});
	/**
	 * Fields are set in the order they are written, so geometry and shader must stand above this
	 * one.
	 */
	readonly body = new Shape({ geometry: this.geometry, shader: this.shader });

	private readonly rise = () => {
		// At 6000 milliseconds this is 2.5 cells for the slowest columns; the others rise two or
		// three times as fast. Because these factors are whole numbers, starting over shifts each
		// column by whole cells, and a bubble keeps its height within its cell.
		this.values.uniforms.uRisen = (clock.now / RISING) % RISES;
	};

	constructor(
		private readonly sprite: LiquidSprite,
		private readonly painter: Painter,
	) {
		painter.beforeDraw.add(this.rise);
	}

	update(): void {
		const { node, picture } = this.sprite;
		const { width, height, anchorX, anchorY, color } = node;
		const left = -anchorX * width;
		// Here y points downwards. A node 200 wide and 100 high with anchors 0.5 and 0 reaches
		// from -100 to 100 across and from -100 to 0 down, so it stands on its origin. The corners
		// run from the upper left by way of the upper right, as the texture coordinates do.
		const top = (anchorY - 1) * height;
		this.corners.set([left, top, left + width, top, left + width, top + height, left, top + height]);
		this.vertices.update();
		this.body.tint = color;
		// Looks 9 units up, as a share of the height: -0.03 for a sprite 300 high. The shader also
		// looks three times as far. A height of 0 counts as 1, which avoids a division by zero.
		this.values.uniforms.uAbove = new Float32Array([0, -9 / Math.max(1, height)]);
		// Counting cells by size keeps the bubbles equally large on every sprite: one 480 wide has
		// 10 columns.
		this.values.uniforms.uCells = new Float32Array([width / BUBBLE_CELL, height / BUBBLE_CELL]);
		this.body.visible = picture !== null;
		if (picture) this.shader.resources["uFilm"] = textureOf(picture as Film).source;
	}

	/** The film's texture goes with the last who has looked at it. */
	destroy(): void {
		this.painter.beforeDraw.delete(this.rise);
		this.geometry.destroy(true);
		this.shader.destroy();
		// Without a picture the lookup finds nothing, and nothing is destroyed.
		films.get(this.sprite.picture as Film)?.destroy(true);
	}
}

paints(FilmCamera, (camera, painter) => new FilmCameraView(camera, painter));
paints(LiquidSprite, (sprite, painter) => new LiquidSpriteView(sprite, painter));
