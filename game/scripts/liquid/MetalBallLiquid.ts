import {
	Component,
	DESIGN,
	Film,
	type FilmCamera,
	type Fluid,
	type FluidGroup,
	type Node,
	PIXELS_PER_METRE,
	type Point,
	physics,
	type Sprite,
} from "../../../engine";
import type { MetaBallsRenderer } from "./MetaBallsRenderer";

/** A block of fluid is larger than its node by this share: half of 1.8, not of 2. */
const BLOCK = 1.8;
/** The middle of the design window, from which the boxes are measured. */
const MIDDLE = { x: DESIGN.width / 2, y: DESIGN.height / 2 };

/** Lets a camera film its subject for a sprite: as much as a window of that size shows. */
function filmFor(camera: FilmCamera, sprite: Sprite, { width, height }: Node): void {
	const film = new Film(sprite.node.width, sprite.node.height);
	camera.orthoSize = Math.max(width, height) / 2;
	camera.targetTexture = film;
	sprite.picture = film;
}

/** Pours a fluid into the scene and keeps it drawn: particles, filmed as soft spots, shown as one surface. */
export class MetalBallLiquid extends Component {
	/** Of a particle, in metres. */
	radius = 0.25;
	/** The children that say where a block of fluid is poured, and how large; in this order. */
	boxes: string[] = ["particleBox"];
	waterRendererCamera: FilmCamera | null = null;
	waterRendererPass2: Sprite | null = null;
	metaBallsRenderer: MetaBallsRenderer | null = null;

	particleBox: Node[] = [];
	/** The fluid; levels read where its particles are. */
	_particles: Fluid | null = null;
	_particleGroup: FluidGroup | null = null;

	override onLoad(): void {
		this.SetupWorld();
		this.particleBox = this.boxes.map((name) => this.node.child(name)).filter((box) => box !== null);
		const { waterRendererCamera: camera, waterRendererPass2: sprite, node } = this;
		if (camera && sprite) filmFor(camera, sprite, node);
	}

	/** The fluid goes with its component, or it would push the bodies of later levels. */
	override onDestroy(): void {
		this._particles?.destroy();
	}

	SetupWorld(): void {
		physics.enabled = true;
		this._particles = physics.createFluid({ radius: this.radius, density: 1, viscousStrength: 0 });
	}

	/** Pours the fluid in the next frame, all boxes at once. */
	GenerateWater(): void {
		this.ResetParticleGroup();
		this.after(0, () => {
			for (const box of this.particleBox) this.CreateParticlesGroup(box);
		});
	}

	CreateParticlesGroup({ x, y, width, height }: Node): void {
		if (!this._particles) return;
		const centre = { x: (x + MIDDLE.x) / PIXELS_PER_METRE, y: (y + MIDDLE.y) / PIXELS_PER_METRE };
		this._particleGroup = this._particles.fillBox(
			centre,
			width / BLOCK / PIXELS_PER_METRE,
			height / BLOCK / PIXELS_PER_METRE,
		);
		this.metaBallsRenderer?.SetParticles(this._particles);
	}

	/** Takes away what was poured last. */
	ResetParticleGroup(): void {
		this._particleGroup?.destroy();
		this._particleGroup = null;
	}

	/** How many particles from number `first` up to `end`, that one left out, lie where the test says: in metres. */
	countWhere(
		isThere: (place: Readonly<Point>) => boolean,
		first = 0,
		end = Number.POSITIVE_INFINITY,
	): number {
		const { positions, count } = this._particles ?? { positions: [], count: 0 };
		let found = 0;
		for (let i = first; i < Math.min(end, count); i++) if (isThere(positions[i])) found++;
		return found;
	}
}
