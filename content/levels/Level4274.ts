/*
 * Builds a level of five questions in which an emperor out for breakfast has to choose the left or
 * the right side of a stall. Small builders make the animals, customers, servants and stalls; the
 * stalls are functions that wait for the scene's motions and start out hidden, while the palace
 * with its breakfast is visible from the beginning. selectScene receives the figures and the
 * questions, and the names zuo and you with the stall's number join a choice to what can be
 * pressed. Changing a stall therefore usually means changing its question, its hint and the
 * emperor's matching motion as well.
 */
import type { Picture } from "../../engine";
import { Level4274 } from "../../game/subLevelCode4/Level4274";
import {
	breathe,
	cry,
	drink,
	eat,
	type Face,
	give,
	type HeadName,
	type Look,
	type Motion,
	type Motions,
	motion,
	nod,
	posing,
	shock,
	sneak,
	swing,
	talk,
	think,
	walk,
	wave,
	work,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { CANDLELIGHT, shining } from "../kit/shining";
import { counter, stallRoof } from "../kit/things";
import { emperorHat, officialHat } from "../kit/things/court";
import { turned } from "../kit/turned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { person } from "../scene/people";
import { listening } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { group, Thing, thing } from "../scene/thing";

/**
 * The builder stall turns its two lists into zuo at x -205 and you at 205. The first entry is the
 * large ware, either an icon name or a finished picture; the rest are extras, placed by name.
 * Flies and fires sit close to the ware, and any other name becomes an animal in the queue, larger
 * and further down to the left with each step. In stall 1 the duck is 112 wide at 20, -300, the
 * cat 136 at -42, -392 and the poodle 160 at -104, -484.
 */
export default level(Level4274, () => {
	// Drawn at 170 by 170, the size at which stall asks for an icon, because a finished picture is
	// used there as it is and not resized. The handle comes first and the block, from y 70, covers
	// its lower edge; the red stamping face joins on exactly where the block ends, at 136.
	const seal = picture(
		"jade seal",
		170,
		170,
		() =>
			shape("M48 74Q36 20 85 18T122 74z", "#4fae83") +
			disc(68, 44, 7, "#2d6b50") +
			disc(102, 44, 7, "#2d6b50") +
			line("M66 62Q85 74 104 62", "#2d6b50", 6) +
			box(22, 70, 126, 66, "#66c698", 12) +
			box(22, 70, 126, 18, "#8adcb4", 9) +
			box(28, 136, 114, 18, "#e0463f", 6),
	);
	/** An animal that has come for its breakfast, on the ground. */
	const queues = (who: IconName, size: number) =>
		picture(`${who} in the queue`, size, size, () =>
			[
				faint(0.3, oval(size * 0.56, size * 0.93, size * 0.42, size * 0.05, "#2a1420")),
				hang(icon(who, size), size / 2, size / 2),
			].join(""),
		);
	/** A stall: who keeps it, and what lies left and right. */
	const stall =
		(
			number: number,
			head: HeadName,
			look: Look,
			left: readonly [IconName | Picture, ...IconName[]],
			right: readonly [IconName | Picture, ...IconName[]],
		) =>
		(acts: Motions) =>
			group(
				`pic${number}`,
				person(`nv${number}`, head, look, { ...acts, idle: talk(), takes: nod() })
					.at(0, -50)
					.scaled(0.85),
				thing("", counter({ width: 720, height: 210 })).at(0, -55),
				[left, right].map((things, side) =>
					new Thing(side ? `you${number}` : `zuo${number}`)
						.at(side ? 205 : -205, 120)
						.size(290, 230)
						.holding(
							thing("", typeof things[0] === "string" ? icon(things[0], 170) : things[0]).at(0, -10),
							things
								.slice(1)
								.filter((one) => typeof one === "string")
								.map((one, i) =>
									one === "fly"
										? thing("", icon(one, 88)).at(i * 76 - 10, 74)
										: one === "fire"
											? thing("", shining(icon(one, 72), { ...CANDLELIGHT, reach: 170 })).at(i * 46 - 46, 32)
											: thing("", queues(one, 112 + i * 24)).at(20 - i * 62, -300 - i * 92),
								),
						),
				),
			).hidden();
	/** Somebody who has had his drink already. */
	const customer = (name: string, head: HeadName, face: Face, x: number) =>
		person(
			name,
			head,
			{ clothes: "tshirt", top: "mint", build: "small", face },
			{ idle: breathe({ face }), calm: nod() },
		)
			.at(x, -300)
			.scaled(0.8);
	/** He has one of his sleeves. */
	const clings = motion(1.2, { face: "sobbing" }, (share, _, length) => ({
		lean: -9,
		head: -6 + 3 * swing(share, length, 0.6),
		handL: [10, 96],
		handR: [104, 74 + 4 * swing(share, length, 0.6)],
		legL: -9,
	}));
	/** The old one is on his knees already. */
	const begs = posing(
		{ handL: [104, 132], handR: [70, 150], lean: 6, head: 8 },
		{ face: "tearful", watches: "left" },
	);
	/** He has never left them alone. */
	const servant = (head: HeadName, x: number, does: Motion, pose?: "kneels", name = "", more: Motions = {}) =>
		person(
			name,
			head,
			{ clothes: "robe", top: "teal", trim: "navy", hat: officialHat, pose },
			{ idle: does, ...more },
		)
			.at(x, -490)
			.scaled(0.82);
	/** On these it has been pushed here. */
	const wheels = picture(
		"wheels of a stall",
		270,
		84,
		() =>
			faint(0.28, oval(135, 74, 132, 10, "#2a1420")) +
			[52, 218]
				.map(
					(x) =>
						disc(x, 42, 36, "#6e3c22") +
						disc(x, 42, 26, "#c98752") +
						line(`M${x - 26} 42h52M${x} 16v52M${x - 18} 24l36 36M${x + 18} 24l-36 36`, "#6e3c22", 6) +
						disc(x, 42, 9, "#6e3c22"),
				)
				.join(""),
	);
	/** What has called him out of his palace. */
	const breakfast = group(
		"",
		thing("", wheels).at(222, -118),
		thing("", stallRoof({ width: 250, height: 330, color: "#c9584a" })).at(222, 60),
		person("", "woman-cook", { clothes: "apron", top: "white" }, { idle: wave() }).at(222, -95).scaled(0.55),
		thing("", counter({ width: 240, height: 120, panels: 3 })).at(222, -55),
		thing("", icon("steaming-bowl", 80)).at(146, 34),
		thing("", icon("dumpling", 80)).at(298, 28),
	)
		.at(-16, -66)
		.scaled(1.06);
	// Called twice, for nan and huang, so both figures have the same looks, motions, place and
	// scale and can stand in for one another. The keys done1 to done4 show the right answer of the
	// first four questions: dumpling, noodles, milk and sponge. The fifth is solved by moving him,
	// so there is no done5. The order of keys matters: listening is spread after points and idle
	// and would replace them if it held the same names, while the motions below it win over it.
	const emperor = (name: string) =>
		person(
			name,
			"man-beard",
			{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
			{
				points: posing({ handL: [72, 40], handR: [112, 214], lean: -2, head: -6 }, { watches: "right" }),
				idle: think(),
				...listening,
				walk: walk(),
				done1: eat({ thing: icon("dumpling", 130) }),
				done2: eat({ thing: icon("steaming-bowl", 130) }),
				done3: drink({ thing: icon("glass-of-milk", 130) }),
				done4: work({ thing: icon("sponge", 130) }),
				"4136_12": cry(),
				"4136_13": sneak({ face: "alarmed" }),
				"4136_14": shock(),
			},
		)
			.at(0, -522)
			.scaled(1.1);
	/** Soft and white, with a bit of everything on it. */
	const TOFU_PUDDING = picture("bowl of tofu pudding", 130, 100, () =>
		[
			shape("M6 38H124Q118 84 84 90V97H46V90Q12 84 6 38z", "#4f7fc0"),
			oval(65, 38, 59, 19, "#86aede"),
			shape("M14 38Q18 14 44 20Q62 4 84 16Q112 14 116 38Q108 52 65 52T14 38z", "#fffaf0"),
			line("M34 30Q48 24 58 32M70 26Q84 22 96 32", "#e2d3b8", 4),
			line("M46 40h9M78 42h8M62 22h7", "#58ad4a", 6),
			disc(92, 38, 5, "#d9483b") + disc(34, 40, 5, "#d9483b"),
		].join(""),
	);
	/** At home he is asked the same. */
	const offers = give({ thing: TOFU_PUDDING, face: "happy" });
	// The order counts twice. Each stall carries its own number, and the scene fetches its motions
	// with acts and the index plus one, so the entry at index 0 must be number 1; swapping two
	// entries without renumbering would give a keeper the motions of another. Stalls 3 and 5 are
	// wrapped in a function because their customers can be added with holding only once acts has
	// produced the group. Being held by it, they are hidden and moved along with the stall. The
	// old servant at stall 5 is named gong, since a question, a voice and some lines refer to him.
	const STALLS = [
		stall(
			1,
			"woman-cook",
			{ clothes: "apron", top: "white" },
			["dumpling", "duck", "cat", "poodle"],
			["dumpling", "fly", "fly"],
		),
		stall(
			2,
			"woman-curly-hair",
			{ clothes: "apron", top: "red" },
			["steaming-bowl", "fire", "fire", "fire"],
			["steaming-bowl"],
		),
		(acts: Motions) =>
			stall(
				3,
				"old-woman",
				{ clothes: "robe", top: "brown" },
				["teapot"],
				["glass-of-milk"],
			)(acts).holding(customer("ke1", "man", "sick", -255), customer("ke2", "girl", "laughing", 255)),
		stall(4, "woman-red-hair", { clothes: "apron", top: "teal" }, [seal], [turned(icon("sponge", 170), -24)]),
		(acts: Motions) =>
			stall(
				5,
				"woman-white-hair",
				{ clothes: "apron", top: "sky" },
				["honey-pot"],
				["salt"],
			)(acts).holding(
				customer("tian", "woman-red-hair", "cross", -255),
				customer("xian", "man", "cross", 255),
				servant("old-man", 272, begs, "kneels", "gong", { "4136_14": offers }).at(272, -530),
			),
	];

	// The questions follow the order of the stalls, and question n points to zuo and you with that
	// n. A choice holds just its target and what is said; which side is right can be read from the
	// hint, so swapping the wares of a stall means swapping targets and lines here and rewording
	// the hint. In the fifth both sides are wrong. It alone has found, which accepts the servant
	// and the two customers standing left and right of the stall as places to bring him.
	return {
		row: {
			configId: 4274,
			levelName: "皇上买早饭",
			title: "皇上第一次自己上街！\n左边还是右边？看清楚再点",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, -205], width: 600, after: 1.5 },
		...selectScene(Level4274, {
			place: oldStreet({ only: ["shops", "lanterns"], time: "dusk" }),
			// Palace and stalls share the group tan, so they can be moved as one street, while
			// both emperors stay outside it and keep their place when it moves. The palace gathers
			// the breakfast stall and two servants, whose names are left empty because nothing
			// else refers to them. The emperors come after the group, and huang after nan at the
			// very same point.
			things: (acts) => [
				banner("皇上也排队", 70, 680),
				group(
					"tan",
					group("palace", breakfast, servant("man", -222, clings), servant("old-man", 252, begs, "kneels")),
					STALLS.map((make, i) => make(acts(`nv${i + 1}`))),
				),
				emperor("nan"),
				// Where both sides are wrong he can be moved himself.
				emperor("huang"),
			],
			questions: [
				{
					asks: "客官，饺子！左边的，还是右边的？",
					hint: "点左边的饺子，猫狗都在排队",
					choices: [
						{
							onto: "zuo1",
							says: [
								["nan", "猫、狗、鸭子都在排队，能不香吗？"],
								["nv1", "客官好眼力！它们都是常客。"],
							],
						},
						{
							onto: "you1",
							says: [
								["nv1", "苍蝇都说好！"],
								["nan", "朕的肚子……护驾！护驾！"],
							],
						},
					],
				},
				{
					asks: "面条！左边微辣，右边不辣。",
					hint: "点右边的面条，左边着火了",
					choices: [
						{
							onto: "zuo2",
							says: [
								["nv2", "三把火，就是微辣。"],
								["nan", "水！朕的江山换一杯水！"],
							],
						},
						{
							onto: "you2",
							says: [
								["nan", "朕看见火了。不辣的，谢谢。"],
								["nv2", "外地来的吧？一看就是。"],
							],
						},
					],
				},
				{
					asks: "喝点什么？左边祖传，右边新鲜。",
					hint: "点右边那杯牛奶",
					choices: [
						{
							onto: "zuo3",
							says: [
								["nv3", "祖传的茶！爷爷那年泡的。"],
								["nan", "……爷爷那年，朕还没出生。"],
							],
						},
						{
							onto: "you3",
							says: [
								["nan", "小娃娃都爱喝，朕也来一杯。"],
								["nv3", "慢点喝！胡子先喝饱了。"],
							],
						},
					],
				},
				{
					asks: "吃完啦？给钱！没钱？那左边，或者右边。",
					hint: "点右边洗碗的海绵，玉玺不能押",
					choices: [
						{
							onto: "zuo4",
							says: [
								["nan", "玉玺先押这儿……"],
								["nv4", "这石头好！正好压咸菜。"],
							],
						},
						{
							onto: "you4",
							says: [
								["nan", "洗碗？朕……学得很快！"],
								["nv4", "好！那边还有三百个。"],
							],
						},
					],
				},
				{
					asks: [
						["nv5", "豆腐脑！甜的，还是咸的？……选哪边，另一边都跟您急！"],
						["gong", "皇上……咱们回宫吧！"],
					],
					hint: "哪边都别点，把皇上拖给老仆人",
					// Away from the stall is the way out, on whichever side of it.
					found: { onto: ["gong", "tian", "xian"], isAlsoPressed: "gong" },
					choices: [
						{
							onto: "zuo5",
							says: [
								["nv5", "甜的？！半条街的人站起来了。"],
								["nan", "朕说错了！朕说错了！"],
							],
						},
						{
							onto: "you5",
							says: [
								["nv5", "咸的？！另外半条街也站起来了。"],
								["nan", "御林军！……他们也吵起来了！"],
							],
						},
					],
				},
			],
			voices: {
				nan: "man",
				nv1: "woman",
				nv2: "woman",
				nv3: "oldWoman",
				nv4: "woman",
				nv5: "oldWoman",
				gong: "oldMan",
			},
			lines: {
				1: ["nan", "朕今天自己上街，买个早饭！"],
				61: ["nan", "朕……突然不饿了！回宫！"],
				62: ["nv5", "跑了？……行，你们俩接着吵。"],
				63: ["gong", "宫里也备了豆腐脑！您要甜的，还是咸的？"],
				64: ["nan", "……朕，还是不饿。"],
			},
		}),
	};
});
