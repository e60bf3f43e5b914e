/*
 * Sets up a wedding scene with ten things to put right. Six are solved with items from the tray,
 * dropped on the person named in onto; the other four are gestures on the stage: the bride is
 * dragged to bn2, and the fan, the bouquet and bn4 are flicked. Item keys such as hat, ribbon and
 * flower return as changes of clothes in the person concerned, which links an item to what it
 * alters. People who clutch something are built in three layers, so that the thing lies between
 * body and fingers.
 */
import { Level4107 } from "../../game/subLevelCode4/Level4107";
import { breathe, cheer, lowHat, posing, run, shock, think } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { weddingHall } from "../kit/places";
import {
	at,
	box,
	disc,
	hang,
	markup,
	mirrored,
	picture,
	randomFrom,
	shape,
	line as stroke,
	times,
} from "../kit/shapes";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { paperMotto } from "../scene/motto";
import { person } from "../scene/people";
import { tell } from "../scene/steps";
import { group, type Thing, thing } from "../scene/thing";
import { accepts, draggable } from "../scene/toolkit";

/**
 * Pictures and helpers come first because the list of things is put together from them. The thing
 * called dress and the item called dress meet in bn3, who has a change of that name.
 */
export default level(Level4107, () => {
	// Every x gives two short hairs, one starting at 4 and one at 16, both running 7 to the left
	// and 8 down. So 10 gives 10, 4 to 3, 12 and 10, 16 to 3, 24. The numbers form two groups of
	// three with a gap from 28 to 96, one group for each leg. All twelve are joined into one path.
	const hair = picture("leg hair", 124, 30, () =>
		stroke([10, 19, 28, 96, 105, 114].map((x) => `M${x} 4l-7 8M${x} 16l-7 8`).join(""), "#5a3a22", 4),
	);

	/** What is left of yesterday's hot pot: a splash, and a pepper in it. */
	const stain = picture(
		{ name: "stain", flat: true },
		100,
		90,
		() =>
			[
				[50, 42, 22],
				[28, 34, 11],
				[72, 30, 10],
				[70, 56, 12],
				[34, 60, 10],
				[50, 72, 6],
				[10, 24, 5],
				[90, 66, 5],
				[88, 14, 4],
			]
				.map(([x, y, radius]) => disc(x, y, radius, "#c2501c"))
				.join("") + hang(icon("hot-pepper", 44), 50, 20),
	);

	// The full canvas is 740 by 440, but the corners of the pieces are kept within 710 by 410, so
	// that a piece of 20 by 12 has room to the right and below however it is turned.
	const confetti = picture("confetti", 740, 440, () => {
		// Made inside the drawing function, so that a new drawing starts again from 9. Each piece
		// takes three numbers in a fixed order, for x, y and turn; one more call in between would
		// move all the pieces after it.
		const random = randomFrom(9);
		// The 4 in colors[i % 4] is the length of this list, and 64 pieces make 16 of each colour.
		// A fifth colour wouldn't appear until that number is changed too.
		const colors = ["#f0464d", "#ffcf4a", "#4fb66a", "#5087ff"];
		return times(64, (i) =>
			at(random() * 710, random() * 410, box(0, 0, 20, 12, colors[i % 4], 3), 1, random() * 180),
		);
	});

	/** Beside her temple, over the veil. */
	const inHair = lowHat(
		95,
		picture("flower in her hair", 220, 220, () => hang(icon("hibiscus", 104), 164, 142)),
	);

	/** They look out from under her hem, one to each side, as she stands. */
	const underHem = (shoe: IconName, feet = "") =>
		picture(
			`${shoe} under the hem`,
			210,
			124,
			() =>
				shape("M26 66Q58 40 105 38T184 66Q146 76 105 76T26 66z", "#b98aa6") +
				box(54, 46, 28, 36, "#f6efe2", 8) +
				box(128, 46, 28, 36, "#f6efe2", 8) +
				at(16, 48, mirrored(84, markup(icon(shoe, 84)))) +
				hang(icon(shoe, 84), 152, 90) +
				feet,
		);
	/** Her insteps: from her ankles down into open shoes. */
	const INSTEPS = shape(
		"M128 46H154Q154 74 168 104Q146 92 124 58zM82 46H56Q56 74 42 104Q64 92 86 58z",
		"#f6efe2",
	);

	/** Somebody with a thing in front of him, and his fingers around it. */
	const gripping = (hand: "L" | "R", who: Thing, held: Thing) => [
		who,
		held,
		group(`fingers round ${held.name}`, fingersOver(who, hand)),
	];

	// Worn by bn1, bn2 and bn4 from the start, and by bn3 once the dress item is hers. Her changes
	// use the shorthand, so the name of this constant is also the key of that change and must
	// match the item. The const keeps the exact words instead of plain strings.
	const dress = { clothes: "frock", top: "rosy", bottom: "pink" } as const;
	// The common ground line. The bride stands 6 lower at -281 and bn2 6 higher at -269, which
	// sets the two large figures slightly apart in depth.
	const FEET = -275;

	return {
		row: {
			configId: 4107,
			levelName: "伴娘天团",
			title: "婚礼马上开始！\n有10处不对劲，快帮帮她们！",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4107, {
			place: weddingHall({ without: ["tables"], once: ["arch", "aisle"], width: 1650, wall: "#b9d3dc" }),
			// gripping returns the person, the held thing and the fingers in that order; with
			// another order the hand would vanish behind the bouquet or the fan. The boots and the
			// heels are both held by the bride at 0, 30, with the heels hidden, so one pair can
			// replace the other without a shift. The bride accepts bn2 as well as being draggable
			// herself, so the swap can be made from either side, and onlyOnce is false so that the
			// drop isn't used up by a first try.
			things: () => [
				// Two of them hold on to the same bouquet.
				paperMotto("先到先嫁"),
				person(
					"bn1",
					"man-bald",
					{ ...dress, build: "fat", wears: stain },
					{
						idle: posing(
							{ handL: [70, 42], handR: [66, 44], head: 6 },
							{ face: "friendly", looks: "right", carries: true },
						),
						hurries: run({ face: "shocked" }),
						cheers: cheer(),
					},
					{
						hat: { hat: icon("womans-hat", 170) },
						ribbon: { wears: icon("ribbon", 110) },
					},
				)
					.at(-704, FEET)
					.holding(thing("leg hair", hair).at(0, 42)),
				gripping(
					"R",
					person(
						"bn3",
						"woman-red-hair",
						{ features: false, clothes: "overalls", top: "grey", bottom: "brown" },
						{
							idle: posing(
								{ handR: [6, 116], handL: [70, 40], lean: 3, head: -6 },
								{ face: "laughing", looks: "right", carries: true },
							),
							idle2: posing(
								{ handR: [104, 112], handL: [70, 40], lean: 3, head: -6 },
								{ face: "laughing", looks: "right", carries: true },
							),
						},
						{ dress, fan: { holds: icon("folding-hand-fan", 100) } },
					).at(-462, FEET),
					thing("fan", icon("folding-hand-fan", 168)).at(-460, -46).turned(-45),
				),
				accepts(
					draggable(
						person(
							"xn",
							"woman-with-veil",
							{ clothes: "gown", top: "white", trim: "pink", shoes: "white" },
							{
								later: breathe({ face: "happy" }),
								idle: posing(
									{ handL: [138, 76], handR: [60, 42], lean: -9, head: 5, legL: -8, legR: 12 },
									{ face: "angry", watches: "left", carries: true },
								),
								looks: think(),
								marvels: shock(),
							},
							{
								flower: { hat: inHair },
							},
						),
						"xn",
					),
					"bn2",
					[tell(Level4107, "TriggerCall")],
					{ onlyOnce: false },
				)
					.at(204, FEET - 6)
					.scaled(1.34)
					.holding(
						thing("boots", underHem("hiking-boot")).at(0, 30),
						thing("heels", underHem("high-heeled-shoe", INSTEPS)).at(0, 30).hidden(),
					),
				gripping(
					"R",
					draggable(
						person(
							"bn2",
							"woman-curly-hair",
							dress,
							{
								idle: posing(
									{ handL: [70, 42], handR: [124, 92], lean: 9, head: -6, legL: -12, legR: 10 },
									{ face: "cross", watches: "right", carries: true },
								),
								// Nobody else pulls at it any more.
								keeps: posing(
									{ handL: [68, 42], handR: [34, 92], lean: 4, head: -9 },
									{ face: "cross", looks: "right", carries: true },
								),
								idle2: posing(
									{ handL: [70, 42], handR: [38, 104], lean: 2 },
									{ face: "happy", looks: "left", carries: true },
								),
							},
							{
								bouquet: { holds: icon("bouquet", 130) },
							},
						),
						"bn2",
					)
						.at(-172, FEET + 6)
						.scaled(1.22),
					thing("bouquet", icon("bouquet", 172)).at(72, -60).scaled(1.15).turned(180),
				),
				person("bn4", "woman-blonde-hair", dress, { idle: run, idle2: breathe }).at(590, FEET),
				thing("party", confetti).at(0, 330).hidden(),
			],
			tray: { columns: 6 },
			items: {
				hat: {
					look: "womans-hat",
					onto: "bn1",
					hint: "大帽子给最左边的光头伴娘",
					says: [["bn1", "戴上帽子，终于没人拿我当灯泡了！"]],
				},
				xn: {
					onto: "bn2",
					hint: "把新娘拖给旁边的卷发伴娘，她俩换位置",
					says: [["xn", "借过借过，今天我才是主角！"]],
				},
				razor: {
					look: "razor",
					onto: "bn1",
					hint: "剃须刀给最左边的伴娘，刮腿毛",
					says: [["bn1", "腿毛一刮，凉快了三度！"]],
				},
				heels: {
					look: "high-heeled-shoe",
					onto: "xn",
					hint: "高跟鞋给新娘，换下登山靴",
					says: [["xn", "穿着登山靴，我差点爬山去了。"]],
				},
				fan: { by: "up", hint: "挡着脸的大扇子，往上一拨", says: [["bn3", "扇子挪开了……怎么都看我？"]] },
				dress: {
					look: toned(icon("dress"), "#ff8fb3", 0.92),
					onto: "bn3",
					hint: "粉裙子给穿工装的红发伴娘",
					says: [["bn3", "修完水管直接来的，别介意！"]],
				},
				flower: {
					look: "hibiscus",
					onto: "xn",
					hint: "粉色的大花给新娘，戴头上",
					says: [["xn", "头上开花，蜜蜂都来随份子！"]],
				},
				bouquet: {
					by: "up",
					hint: "倒着拿的花束，往上一拨",
					says: [["bn2", "难怪花一直瞪我，原来拿倒了。"]],
				},
				bn4: {
					by: "left",
					hint: "最右边跑个不停的伴娘，往左一拨",
					says: [["bn4", "对不起，我一紧张腿就自己跑！"]],
				},
				ribbon: {
					look: "ribbon",
					onto: "bn1",
					hint: "蝴蝶结给最左边的伴娘，遮住油印子",
					says: [["bn1", "系上蝴蝶结，昨晚的火锅就不见了！"]],
				},
			},
			voices: { bn1: "man", bn2: "woman", bn3: "girl", xn: "woman", bn4: "girl" },
			lines: {
				11: ["bn1", "这个跟我的裙子不搭！"],
				12: ["bn2", "不要不要！我只要这束花！"],
				13: ["bn3", "这个不是给我的吧？"],
				14: ["xn", "新娘不用这个啦！"],
				15: ["bn4", "谢谢，我什么都不缺！"],
				19: ["bn1", "花太小，遮不住我昨晚的火锅！"],
				20: ["bn3", "别往这边挤！我这儿站满了！"],
				16: ["xn", "都齐了！……咦，新郎呢？"],
				17: ["bn1", "来了！裙子太舒服，忘了我是新郎！"],
			},
		}),
	};
});
