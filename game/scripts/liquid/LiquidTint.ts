import { Component, type FilmCamera, type Sprite } from "../../../engine";
import type { MetaBallsRenderer } from "./MetaBallsRenderer";
import { filmFor, type MetalBallLiquid } from "./MetalBallLiquid";

/** Shows a part of a fluid in a colour of its own: the part that its renderer draws. */
export class LiquidTint extends Component {
	liquid: MetalBallLiquid | null = null;
	camera: FilmCamera | null = null;
	surface: Sprite | null = null;
	renderer: MetaBallsRenderer | null = null;

	onLoad(): void {
		if (this.camera && this.surface) filmFor(this.camera, this.surface, this.node);
	}

	update(): void {
		const particles = this.liquid?._particles;
		if (particles?.count && this.renderer?.assembler.particles !== particles)
			this.renderer?.SetParticles(particles);
	}
}
