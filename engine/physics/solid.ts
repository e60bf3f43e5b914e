import {
	b2_linearSlop,
	type b2Body,
	b2BodyType,
	b2CircleShape,
	b2PolygonShape,
	type b2Shape,
	type b2World,
} from "@box2d/core";
import type { Point } from "../core/geometry";
import type { Body, BodyShape } from "./Body";
import { PIXELS_PER_METRE as PIXELS } from "./physics";
import type { Place } from "./place";

const RADIANS = Math.PI / 180;
/** A side below this many metres is no obstacle: a tile that is just growing, for one. */
const THIN = 4 * b2_linearSlop;
/** A longer way in one frame is a jump, which sweeps no fluid along. */
const JUMP = 2;

/** A body as the simulator sees it, with what it last saw of the node. */
export class Solid {
	readonly solid: b2Body;
	private parent: Place | null = null;
	private readonly seen = { x: 0, y: 0, angle: 0, scaleX: 0, scaleY: 0, width: 0, height: 0 };
	private shapes: readonly BodyShape[] | null = null;

	constructor(
		readonly body: Body,
		private readonly world: b2World,
	) {
		this.solid = world.CreateBody({
			type: body.free ? b2BodyType.b2_dynamicBody : b2BodyType.b2_staticBody,
			fixedRotation: !body.turns,
			userData: body,
		});
	}

	/** Follows what scripts, tweens and the scene have done to the node; tells whether it has been moved. */
	follow(parent: Place): boolean {
		const { node, shapes } = this.body;
		const { seen } = this;
		const moved =
			parent !== this.parent || node.x !== seen.x || node.y !== seen.y || node.angle !== seen.angle;
		const reshaped =
			shapes !== this.shapes ||
			parent.scaleX * node.scaleX !== seen.scaleX ||
			parent.scaleY * node.scaleY !== seen.scaleY ||
			node.width !== seen.width ||
			node.height !== seen.height;
		if (!moved && !reshaped) return false;
		const isNew = this.parent === null;
		this.wakeTouching();
		this.parent = parent;
		if (moved) this.move(isNew);
		if (reshaped) this.reshape(parent);
		if (!isNew || !this.body.free) this.wakeAround();
		return moved && this.body.free;
	}

	/** Shifts a body that lies exactly on another one, so that the two can tell where to go. */
	nudge(x: number, y: number): void {
		const { p } = this.solid.GetTransform();
		this.solid.SetTransformXY(p.x + x, p.y + y, this.solid.GetAngle());
	}

	/** Takes the node along with its body. */
	lead(): void {
		if (!this.parent || !this.solid.IsAwake()) return;
		const { node } = this.body;
		const { x, y } = this.solid.GetPosition();
		const world = { x: x * PIXELS, y: y * PIXELS };
		node.position = node.parent ? node.parent.toLocal(world) : world;
		node.angle = this.solid.GetAngle() / RADIANS - this.parent.angle;
		this.seen.x = node.x;
		this.seen.y = node.y;
		this.seen.angle = node.angle;
	}

	/** Takes the body out of the world. */
	remove(): void {
		this.wakeTouching();
		this.world.DestroyBody(this.solid);
	}

	/** Puts the body where its node is. It keeps its speed, and gets none from the way it was moved. */
	private move(isNew: boolean): void {
		const { node } = this.body;
		const { solid, seen } = this;
		const { x, y } = node.toWorld();
		const old = solid.GetPosition();
		const jumps = isNew || Math.hypot(x / PIXELS - old.x, y / PIXELS - old.y) > JUMP;
		solid.SetTransformXY(x / PIXELS, y / PIXELS, ((this.parent?.angle ?? 0) + node.angle) * RADIANS);
		if (jumps) solid.m_xf0.Copy(solid.GetTransform());
		solid.SetAwake(true);
		seen.x = node.x;
		seen.y = node.y;
		seen.angle = node.angle;
	}

	private reshape(parent: Place): void {
		const { body, solid, seen } = this;
		const { node } = body;
		seen.scaleX = parent.scaleX * node.scaleX;
		seen.scaleY = parent.scaleY * node.scaleY;
		seen.width = node.width;
		seen.height = node.height;
		this.shapes = body.shapes;
		for (let old = solid.GetFixtureList(); old; old = solid.GetFixtureList()) solid.DestroyFixture(old);
		for (const shape of body.shapes.length ? body.shapes : [ownRectangle(body)]) {
			const scaled = scaledShape(shape, seen.scaleX / PIXELS, seen.scaleY / PIXELS);
			if (!scaled) continue;
			solid.CreateFixture({
				shape: scaled,
				density: body.density,
				friction: body.friction,
				restitution: body.bounce,
			});
		}
	}

	/** Wakes what rests on the body: it must not hang in the air when the body goes. */
	private wakeTouching(): void {
		for (let edge = this.solid.GetContactList(); edge; edge = edge.next) edge.other.SetAwake(true);
	}

	/** Wakes what the body has been pushed into. */
	private wakeAround(): void {
		for (let fixture = this.solid.GetFixtureList(); fixture; fixture = fixture.GetNext())
			this.world.QueryAABB(fixture.GetAABB(0), (other) => {
				other.GetBody().SetAwake(true);
				return true;
			});
	}
}

function ownRectangle({ node }: Body): BodyShape {
	const { width, height, anchorX, anchorY } = node;
	return { width, height, x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height };
}

/** The shape in metres; none when it is too thin to hold anything. */
function scaledShape(shape: BodyShape, scaleX: number, scaleY: number): b2Shape | null {
	if ("circle" in shape) {
		const radius = shape.circle * Math.min(Math.abs(scaleX), Math.abs(scaleY));
		if (radius * 2 < THIN) return null;
		return new b2CircleShape().Set({ x: (shape.x ?? 0) * scaleX, y: (shape.y ?? 0) * scaleY }, radius);
	}
	const corners = ("corners" in shape ? shape.corners : cornersOf(shape)).map(({ x, y }) => ({
		x: x * scaleX,
		y: y * scaleY,
	}));
	return isThin(corners) ? null : new b2PolygonShape().Set(corners);
}

function cornersOf(box: { width: number; height: number; x?: number; y?: number; angle?: number }): Point[] {
	const { width, height, x = 0, y = 0, angle = 0 } = box;
	const cos = Math.cos(angle * RADIANS);
	const sin = Math.sin(angle * RADIANS);
	return [
		[-1, -1],
		[1, -1],
		[1, 1],
		[-1, 1],
	].map(([right, up]) => {
		const dx = (right * width) / 2;
		const dy = (up * height) / 2;
		return { x: x + dx * cos - dy * sin, y: y + dx * sin + dy * cos };
	});
}

function isThin(corners: readonly Point[]): boolean {
	const xs = corners.map(({ x }) => x);
	const ys = corners.map(({ y }) => y);
	return Math.max(...xs) - Math.min(...xs) < THIN || Math.max(...ys) - Math.min(...ys) < THIN;
}
