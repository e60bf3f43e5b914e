import { copyNode, Drawing, Label, Node, type Point, Sprite } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { FillLineConfig } from "../../data/tables";
import { DictionaryUtil } from "../../utils/DictionaryUtil";
import { MathUtil } from "../../utils/MathUtil";
import { PointConvert } from "../../utils/PointConvert";
import { TouchMapFrame } from "./TouchMapFrame";

/** An item of a column. */
export interface LineItemInfo {
	front: string;
	/** The item's clip; it may have none. */
	sound: string;
	dir: "left" | "right";
	/** The pair's place in the table: the two items of a pair share it. */
	id: number;
}

/** The colours of the lines; no two joined pairs share one. */
export const LINE_COLORS: readonly number[] = [
	0x9dff5c, 0xffd984, 0xffb78c, 0x9de49f, 0x99cbff, 0xb7adff, 0xffa8c9, 0xee93ff, 0xffe764, 0xfc8b8b,
];
/** An item that is neither selected nor joined. */
export const WHITE = 0xffffff;
const LINE_WIDTH = 10;
/** How far an item's words make room for the picture beside them. */
const ASIDE = 30;

/** Two columns of items, with lines between them; `LineMatchFrame` has what the player does with them. */
export abstract class LineColumnsFrame extends TouchMapFrame {
	/** The left items have a speaker that moves while their clip plays. */
	itemType = false;
	/** The colours not yet taken. */
	gameColorArr: number[] = [...LINE_COLORS];

	/** The items by the names of their nodes. */
	dataDict = new DictionaryUtil<LineItemInfo>();
	/** The columns, left and right. */
	content1!: Node;
	content2!: Node;
	/** Holds the lines. */
	lineNode!: Node;
	/** The pairs of the level. */
	lineConfig: FillLineConfig | undefined;
	/** The line in progress; it keeps its colour until a pair is joined. */
	curLine: Drawing | null = null;

	/** Fills both columns, each in an order of its own. */
	initContent(): void {
		const list = (key: "front" | "frontSound" | "after" | "afterSound") =>
			this.lineConfig?.[key].split(",") ?? [];
		const [front, frontSound, after, afterSound] = [
			list("front"),
			list("frontSound"),
			list("after"),
			list("afterSound"),
		];
		for (const [id, text] of front.entries()) {
			this.initItem({ front: text, sound: frontSound[id] ?? "", dir: "left", id }, this.itemType);
			this.initItem({ front: after[id] ?? "", sound: afterSound[id] ?? "", dir: "right", id }, false);
		}
	}

	/** Puts an item into its column; `speaks` gives it a speaker. */
	initItem(info: LineItemInfo, speaks: boolean): void {
		const isLeft = info.dir === "left";
		const template = this.nodeDict.get(isLeft ? "item_left" : "item");
		if (!template) return;
		const item = copyNode(template);
		item.name = `item${info.dir}${info.id}`;
		item.active = true;
		(isLeft ? this.content1 : this.content2).addChild(item, MathUtil.randomNum(0, 99));
		this.dataDict.set(item.name, info);
		this.nodeDict.set(item.name, item);
		const label = item.child("label");
		const text = label?.get(Label);
		if (text) text.text = info.front;
		const middle = (0.5 - item.anchorX) * item.width;
		const picture = item.child("picture")?.get(Sprite);
		if (picture) this.illustrate(picture, info);
		if (label) label.x = middle + (speaks ? 15 : 0) + (picture ? (isLeft ? ASIDE : -ASIDE) : 0);
		const speaker = item.child("laba");
		if (!speaker) return;
		speaker.active = speaks;
		if (speaks) speaker.x = middle - 102.5;
	}

	/** Shows what an item is about. */
	private illustrate(picture: Sprite, { dir, id }: LineItemInfo): void {
		GameApp.assetsManager.loadSpriteFrame2(this.node.name, `pairs/${dir}${id}`, (found) => {
			if (picture.valid) picture.picture = found ?? null;
		});
	}

	protected info(item: Node): LineItemInfo | undefined {
		return this.dataDict.get(item.name);
	}

	// ---- lines

	/** Takes one of the colours that are left. */
	getLineColor(): number {
		const index = MathUtil.randomNum(0, this.gameColorArr.length - 1);
		return this.gameColorArr.splice(index, 1)[0] ?? MathUtil.randomNum(0x808080, WHITE);
	}

	/** A new line, in a colour of its own. */
	createLine(): Drawing {
		const node = new Node("line");
		this.lineNode.addChild(node);
		const line = node.add(Drawing);
		line.lineWidth = LINE_WIDTH;
		line.color = this.getLineColor();
		return line;
	}

	/** The line in progress, or a new one. */
	getLine(): Drawing {
		this.curLine ??= this.createLine();
		return this.curLine;
	}

	/** Draws a line anew between two points. */
	drawLine(from: Point, to: Point, line: Drawing): void {
		line.clear();
		line.moveTo(from.x, from.y);
		line.lineTo(to.x, to.y);
		line.stroke();
	}

	/** Draws a line from item to item. */
	drawLine2(a: Node, b: Node, line: Drawing): void {
		this.drawLine(this.lineEndOf(a), this.lineEndOf(b), line);
	}

	/** Wipes the line in progress out. */
	clearLine(): void {
		this.curLine?.clear();
	}

	/** How far to the side of an item's anchor its line ends: at the edge towards the other column. */
	getPointOffX(item: Node): number {
		const inner = this.info(item)?.dir === "left" ? 1 : 0;
		return (inner - item.anchorX) * item.width;
	}

	protected lineEndOf(item: Node): Point {
		const { x, y } = PointConvert.convetOtherNodeSpaceAR(item, this.lineNode);
		return { x: x + this.getPointOffX(item), y };
	}
}
