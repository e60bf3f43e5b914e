import { Container, Ticker, type WebGLRenderer } from "pixi.js";
import { CHANGE, changedNodes } from "../core/changes";
import type { Component } from "../core/component";
import { engine } from "../core/engine";
import { held } from "../core/held";
import { guard } from "../core/log";
import type { Node } from "../core/node";
import { Opening } from "./opening";
import { Painted, type View } from "./painted";
import type { Pictures } from "./pictures";
import { Texts } from "./texts";

/** The font of all texts, as CSS names it. */
export const FONT = '"ZCOOL KuaiLe", sans-serif';

/** Makes the view of a component. */
export type ViewMaker<C extends Component = Component> = (component: C, painter: Painter) => View;

const makers = new Map<unknown, ViewMaker>();

/** Tells how the components of a class are drawn; subclasses look the same unless they have a view of their own. */
export function paints<C extends Component>(type: abstract new () => C, make: ViewMaker<C>): void {
	makers.set(type, make as unknown as ViewMaker);
}

/** Mirrors the node tree on the screen. In a frame it touches only what has changed. */
export class Painter {
	readonly texts: Texts;
	/** Children that have left their parent in this frame and may have got another one. */
	readonly homeless = new Set<Painted>();
	/** Called before each draw, for those who draw something into a texture of their own first. */
	readonly beforeDraw = new Set<(renderer: WebGLRenderer) => void>();
	/** Called before each draw of a scene that has changed, for those who say in which order it is drawn. */
	readonly beforeChange = new Set<() => void>();
	/** How many device pixels a design pixel gets. */
	scale = 1;
	/** Which drawing of the texts is the present one: those of an earlier one are drawn again. */
	textEdition = 0;

	private readonly stage = new Container();
	/** None before the first frame is drawn: until then the scene may change at no cost. */
	private root: Painted | null = null;
	private readonly makers = new WeakMap<WeakKey, ViewMaker | null>();
	private stale = true;
	private readonly opening: Opening;

	constructor(
		readonly renderer: WebGLRenderer,
		readonly pictures: Pictures,
	) {
		this.opening = new Opening(pictures);
		this.texts = new Texts((image) => this.pictures.textures.upload(image));
		this.pictures.onArrive = () => this.refresh();
		this.pictures.textures.shown = () => {
			const found = new Set<unknown>();
			this.root?.addSources(found);
			return found;
		};
	}

	/** Draws a frame; nothing happens when nothing has changed. */
	paint(): void {
		// By this clock PixiJS tidies up.
		Ticker.system.update();
		if (!this.root) {
			this.root = new Painted(engine.scene, this);
			this.stage.addChild(this.root.holder);
		}
		const grown = new Set<Painted>();
		for (const node of changedNodes) {
			const painted = node.painted as Painted | null;
			const isNew = painted ? painted.sync(node.changes) : node.active;
			if (!painted && node.active && node.parent?.painted) grown.add(node.parent.painted as Painted);
			this.stale ||= isNew && isNoticed(node);
			// At once, while the node is at hand: a second walk over thousands would take its time.
			node.changes = 0;
		}
		changedNodes.length = 0;
		for (const painted of grown) painted.syncChildren();
		for (const painted of this.homeless) painted.destroyIfHomeless();
		this.homeless.clear();
		this.texts.draw();
		if (this.opening.isUnfinished) return;
		// What is filmed belongs to what can be held: then it is as it was.
		if (!this.stale && (held.node || this.beforeDraw.size === 0)) return;
		if (this.stale) for (const fn of this.beforeChange) guard("the order of drawing", fn);
		this.stale = false;
		for (const fn of this.beforeDraw) guard("what comes before a draw", fn, this.renderer);
		this.renderer.render(this.stage);
	}

	/** Fits the visible part of the world to a canvas of so many device pixels. */
	fit(width: number, height: number): void {
		this.renderer.resize(width, height);
		const { view } = engine;
		this.scale = width / view.width;
		this.stage.scale.set(this.scale);
		this.stage.position.set(-view.x * this.scale, (view.y + view.height) * this.scale);
		this.pictures.fit(this.scale);
		this.refresh();
	}

	/** Looks at everything again: pictures have arrived, or the scale is another. */
	refresh(): void {
		this.root?.refresh();
		this.stale = true;
	}

	/** Draws all texts anew, as when the page has got another font. */
	renewTexts(): void {
		this.textEdition++;
		this.texts.isProvisional = false;
		this.refresh();
	}

	/** Brings everything back that the graphics card has lost, as phones do to pages in the background. */
	restore(): void {
		this.pictures.renew();
		this.renewTexts();
	}

	/** The view of a component, when its class has one. */
	view(component: Component): View | null {
		let make = this.makers.get(component.constructor);
		if (make === undefined) {
			let type: unknown = component.constructor;
			while (type && !makers.has(type)) type = Object.getPrototypeOf(type);
			make = makers.get(type) ?? null;
			this.makers.set(component.constructor, make);
		}
		return make?.(component, this) ?? null;
	}
}

/** Whether the change of a node can be seen: it is shown, or has just been hidden. What has left its parent is that one's change. */
const isNoticed = ({ inPlay, parent, changes }: Node): boolean =>
	inPlay || (!!parent?.inPlay && (changes & CHANGE.look) !== 0);
