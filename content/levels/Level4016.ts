/*
 * Sets out a feast where ten men queue to drink with a woman and the player drives them off with
 * things from the room. The function given to level builds the pictures first, then returns the
 * settings row, the card and the spread result of itemScene, which receives the place, the things
 * in it, the usable items and the spoken lines. Names tie these together: an item either brings
 * its own look and position, or its key repeats the name of a thing or area. Targets, speakers and
 * voices are named too, and some targets are read from the line of a Level4016 instance.
 */
import { Level4016 } from "../../game/subLevelCode4/Level4016";
import { combined } from "../kit/combined";
import {
	ail,
	BEHIND,
	dance,
	doll,
	drink,
	eat,
	give,
	type HeadName,
	keeping,
	type Look,
	laugh,
	phone,
	pictureOf,
	posing,
	run,
	shiver,
	shock,
	talk,
	walk,
	wave,
} from "../kit/figures";
import { flat as lying } from "../kit/flat";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import {
	box,
	cutTo,
	disc,
	drawing,
	hang,
	line,
	markup,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import {
	board,
	clothesStand,
	door,
	loudspeakerBox,
	roundTable,
	stockings,
	television,
	windowFrame,
} from "../kit/things";
import { glassOfWater } from "../kit/things/glassOfWater";
import { slidingWindow } from "../kit/things/slidingWindow";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, nearestLast, thing } from "../scene/thing";

/**
 * The pictures and the helper instances of Level4016 are made inside this function, so they exist
 * only once level calls it. Nothing here moves the story on: the scene is handed over as data,
 * together with the class.
 */
export default level(Level4016, () => {
	// Paired by index with QUEUE: entry 0 takes the first place and becomes man1, entry 9 takes
	// the last and becomes man10. The two lists must stay equally long, since a man without a
	// place would make the destructuring of QUEUE[i] throw.
	const MEN: readonly (readonly [HeadName, Look])[] = [
		["man-bald", { clothes: "suit", top: "navy" }],
		["man-beard", { top: "green" }],
		["old-man", { clothes: "tunic", top: "grey" }],
		["man-blonde-hair", { clothes: "suit", top: "purple" }],
		["man-white-hair", { top: "orange" }],
		["man-student", { top: "sky" }],
		["man-curly-hair", { clothes: "tunic", top: "teal" }],
		["man-construction-worker", { clothes: "overalls", top: "yellow" }],
		["man-red-hair", { clothes: "sporty", top: "red" }],
		["man", { clothes: "uniform", top: "white" }],
	];
	/** The first one stands before her; the others crowd up behind him, in rows, so that each face and each mug is seen. */
	const QUEUE = [
		[-70, -296, 1.06],
		[-288, -290, 0.84],
		[-204, -138, 0.7],
		[-330, -130, 0.7],
		[-104, 16, 0.52],
		[-222, 32, 0.52],
		[-334, 44, 0.52],
		[-132, 124, 0.48],
		[-232, 122, 0.48],
		[-334, 132, 0.48],
	] as const;
	/** Its roots are still red. */
	const pulled = picture(
		"pulled tooth",
		130,
		130,
		() =>
			oval(65, 104, 64, 24, "#6f9fb8") +
			oval(65, 100, 62, 23, "#a9d3e6") +
			oval(65, 100, 44, 14, "#86b9d0") +
			hang(icon("tooth", 96), 65, 54) +
			oval(47, 97, 8, 6, "#e0463f") +
			oval(83, 97, 8, 6, "#e0463f"),
	);
	// One glass serves both as the item shui and as the thing in her hand while she drinks, so she
	// is seen drinking what she was given. A change here reaches both.
	const WATER = resized(glassOfWater, 1.4);
	// Used for the item zhi and for her shows motion. The item lies at [296, -391], close to the
	// handbag at (314, -398), and its hint sends the player to the bag first, so the two have to
	// be moved together.
	const paper = icon("page-with-curl", 92);
	/** What she only shows may be held out to them as well. */
	const SHOWN = ["girl", ...new Level4016().line];
	// Both states of the sliding window get this same frame, so that nothing but the sliding part
	// differs when twoLooks swaps them.
	const NIGHT = windowFrame({ width: 190, height: 200, time: "night" });
	const forbidden = picture("no beer", 110, 110, () =>
		[
			hang(icon("beer-mug", 84), 55, 55),
			line("M55 9A46 46 0 0 1 55 101A46 46 0 0 1 55 9M23 22L87 88", "#f0464d", 10),
		].join(""),
	);
	/** It hangs on the wall, without its foot. */
	const flat = (on: boolean) =>
		drawing({ name: `television on the wall ${on}`, flat: true, shines: null }, 220, 130, () =>
			cutTo(0, 0, 220, 128, markup(television({ width: 220, height: 160, on }))),
		);
	// The second look of the television: the lit set with the crossed-out mug in its middle. The
	// on flag is part of the drawing's name in flat, which keeps the dark and the lit set apart by
	// name.
	const news = combined(flat(true), [forbidden, 0, 0]);
	// The socks are smaller than the cloud, 90 against 130, and set off from its middle, so that
	// the cloud still shows round them. It waits hidden as the thing smell, between her and the
	// queue.
	const smelly = combined(icon("dashing-away", 130), [icon("socks", 90), 20, 10]);
	// The cook holds it when he appears. Rows are 25 apart: i = 0 lies at y 24 and i = 12 at 324,
	// still inside the height of 360. Every fourth row, where i % 4 is 0, is red; more rows would
	// need a taller picture.
	const bill = picture(
		{ name: "a long bill", held: hung() },
		96,
		360,
		() =>
			box(0, 0, 96, 360, "#fffdf5", 6) +
			times(13, (i) => line(`M12 ${24 + i * 25}h44M70 ${24 + i * 25}h14`, i % 4 ? "#a9adb8" : "#f0464d", 7)),
	);
	/** White linen, which falls over the table's edge in folds. */
	const linen = picture(
		"tablecloth",
		640,
		220,
		() =>
			shape(
				"M4 82Q4 130 14 164Q40 190 74 180Q108 206 150 194Q190 216 236 202Q280 220 320 206Q360 220 404 202Q450 216 490 194Q532 206 566 180Q600 190 626 164Q636 130 636 82z",
				"#cfaea6",
			) +
			line(
				"M14 164Q40 190 74 180Q108 206 150 194Q190 216 236 202Q280 220 320 206Q360 220 404 202Q450 216 490 194Q532 206 566 180Q600 190 626 164",
				"#e8a13c",
				7,
			) +
			line(
				"M74 136V174M150 152V188M236 162V196M320 164V200M404 162V196M490 152V188M566 136V174",
				"#b08d8a",
				6,
			) +
			oval(320, 82, 316, 80, "#f3dfd0") +
			oval(320, 84, 278, 62, "#ead0c2"),
	);
	/** What has been ordered, along the table. */
	const DISHES = ["curry-rice", "shallow-pan-of-food", "poultry-leg", "fried-shrimp", "pot-of-food"] as const;
	/** Somebody is calling. */
	const ringing = picture(
		{ name: "a phone that rings", shines: null },
		110,
		100,
		() =>
			hang(icon("mobile-phone", 84), 55, 52) +
			disc(55, 52, 22, "#3dbb5e") +
			hang(icon("telephone-receiver", 28), 55, 52) +
			line("M16 34q-10 18 0 36M94 34q10 18 0 36", "#3dbb5e", 6),
	);
	// The lower edge bends upwards in the middle, from y 126 at the sides to about 109, which
	// leaves the face below it free. The white stripe is drawn second, or the blue shell would
	// cover it.
	const helmet = picture(
		"motorcycle helmet",
		216,
		136,
		() =>
			shape("M6 126Q0 6 108 4Q216 6 210 126Q108 92 6 126z", "#3f8fe0") +
			shape("M88 5Q108 2 128 5L132 106Q108 102 84 106z", "#ffffff"),
	);
	/** He drives home whoever has drunk. */
	const rider = pictureOf("rider", doll("man", { clothes: "sporty", top: "green" }));
	// The picture is 40 taller than the rider, who is hung 40 lower, so the extra room lies above
	// his head. The helmet comes second to lie over his hair; at 0.86 its 136 become about 117,
	// from y 13.5 to 130.5, so it would be cut off at the top without that room.
	const driver = picture(
		"driver",
		rider.width,
		rider.height + 40,
		() => hang(rider, rider.width / 2, rider.height / 2 + 40) + hang(helmet, rider.width / 2, 72, 0.86),
	);

	/** What they all have come for. */
	const banner = picture(
		"banner of the feast",
		640,
		130,
		() =>
			line("M4 8L30 20M636 8L610 20", "#8a5a38", 6) +
			shape("M20 14H620L600 64L620 114H20L40 64z", "#c92f2f") +
			shape("M32 24H604L588 64L604 104H32L50 64z", "#e8453f") +
			[130, 320, 510].map((x, i) => hang(icon("clinking-beer-mugs", i === 1 ? 104 : 82), x, 62)).join("") +
			[225, 415].map((x) => disc(x, 64, 9, "#ffd766")).join(""),
	);
	/** Bottoms up. */
	const TOASTS = [
		posing({ handL: [24, 84], handR: [140, 204], lean: -6 }, { watches: "right", face: "happy" }),
		posing({ handL: [70, 40], handR: [110, 244], lean: 5, head: 6 }, { watches: "right", face: "laughing" }),
		posing({ handL: BEHIND, handR: [112, 216], head: -6 }, { watches: "right", face: "sly" }),
		posing({ handL: [72, 44], handR: [108, 240], lean: -3, head: 4 }, { watches: "right", face: "happy" }),
		posing({ handL: [70, 40], handR: [114, 222], lean: 4, head: -8 }, { watches: "right", face: "dazed" }),
	];

	// In the items, onto overrides the scene's own target, the girl, and by names a gesture
	// instead of dragging. A plain string in says is spoken by the scene's speaker, while pairs
	// name who speaks, with an empty name for the news and the loudspeaker.
	return {
		row: {
			configId: 4016,
			levelName: "拒绝劝酒",
			title: "十个人排队来敬酒！\n帮她一个个挡回去",
			time: 150,
			tipType: "E",
		},
		card: { at: [70, -10], width: 560 },
		...itemScene(Level4016, {
			place: room({ wall: "#a9d6c8", floor: "#c98a62", time: "night" }),
			// The order of this list is the order of depth: the wall and the door come first, then
			// the queue, the woman, the table with its linen and last what lies on it. Moving the
			// table before the people would put their legs in front of it. Things with an empty
			// name are mere scenery, while hidden ones, such as the driver, the leaves and the
			// feast, wait under a name by which they can be found.
			things: () => [
				twoLooks("tv", flat(false), news).at(-250, 400),
				area("tvRect", -250, 400, 220, 160),
				thing("", banner).at(20, 586),
				twoLooks("window", slidingWindow(false, NIGHT), slidingWindow(true, NIGHT)).at(-20, 390),
				thing("leaves", icon("leaf-fluttering-in-wind", 120)).at(-70, 270).hidden(),
				// Between the two in front it is seen that there is a door.
				twoLooks("door", door({ width: 200, height: 380 }), door({ width: 200, height: 380, open: true })).at(
					112,
					60,
				),
				// He has come in, to where he is seen beside her.
				thing("driver", driver).at(80, 66).scaled(0.7).hidden(),
				area("doorRect", 112, 60, 200, 380),
				thing("yinXiangRect", loudspeakerBox()).at(290, 456),
				thing("", board({ width: 210, height: 24 })).at(290, 383),
				nearestLast(
					MEN.map(([head, look], i) => {
						// Places are listed from the front to the back, with sizes falling from
						// 1.06 to 0.48. Nearer men must cover farther ones, which is why the
						// finished people pass through nearestLast instead of being used in this
						// order.
						const [x, y, size] = QUEUE[i];
						// Names count from 1 while the lists count from 0, so i = 0 is man1. With
						// five toasts for ten men the poses repeat: man1 and man6 share one, as do
						// man5 and man10. Only i = 0 is falsy, so the man in front keeps his plain
						// colours and the others are tinted.
						return person(
							`man${i + 1}`,
							head,
							{ ...look, holds: icon("beer-mug", 110) },
							{
								idle: TOASTS[i % TOASTS.length],
								"4016_2": shock,
								"4016_7": laugh,
								freezes: shiver,
								// Before her hand, not behind it.
								dances: keeping(dance(), { handR: [80, 176] }),
								goes: run,
								walks: walk,
							},
						)
							.at(x, y)
							.scaled(size)
							.tinted(i ? "#f0dde4" : "#ffffff");
					}),
				),
				area("man", -24, 90, 20, 20),
				person(
					"girl",
					"woman-curly-hair",
					{ clothes: "gown", top: "red", hair: "brown" },
					{
						idle: posing({ handL: [106, 134], handR: [20, 66], lean: -9, head: -6 }, { face: "tired" }),
						phones: phone,
						drinks: drink({ thing: WATER }),
						ails: ail({ thing: icon("tooth", 130) }),
						breathes: talk({ thing: icon("garlic", 130) }),
						shows: give({ thing: paper }),
						eats: eat({ thing: icon("chopsticks", 90) }),
						shock,
					},
				)
					.at(234, -316)
					.scaled(1.27),
				person("laoban", "man-cook", { clothes: "apron", top: "white", holds: bill }, { idle: wave })
					.at(-200, -290)
					.scaled(0.95)
					.hidden(),
				thing("smell", smelly).at(75, -75).hidden(),
				thing("", roundTable({ width: 610, height: 230, depth: 150, color: "#d9505b" })).at(-70, -425),
				thing("", unlit(linen)).at(-70, -420),
				area("table", -70, -400, 640, 200),
				group(
					"feast",
					DISHES.map((dish, i) => thing("", icon(dish, 116)).at(-290 + i * 84, i % 2 ? -412 : -336)),
				).hidden(),
				thing("candle", icon("candle", 130)).at(120, -306),
				thing("phone", lying(ringing)).at(-262, -372).scaled(1.2),
				thing("", clothesStand()).at(304, -428).scaled(0.72),
				thing("bao", icon("handbag", 120)).at(314, -398),
			],
			onto: "girl",
			speaker: "girl",
			items: {
				phone: { by: "tap", hint: "点一下桌上的手机，妈妈来电", says: "妈打来视频了，谁跟她解释？" },
				tvRect: {
					by: "tap",
					hint: "点一下墙上的电视",
					says: [
						["", "新闻：劝人喝酒，出事全桌赔钱！"],
						["man", "我……我突然想喝茶。"],
					],
				},
				doorRect: {
					by: "tap",
					hint: "点一下后面的门，代驾到了",
					says: [
						["girl", "代驾到了，只剩一个座位！"],
						["man", "我的！我先走！"],
					],
				},
				shui: {
					look: WATER,
					at: [-150, -318],
					hint: "桌上那杯水给红裙女士，也是白的",
					says: "喝白的？我这杯也是白的——白开水！",
				},
				ya: {
					look: pulled,
					at: [-90, -396],
					onto: SHOWN,
					hint: "桌上的牙给红裙女士，刚拔的",
					says: "刚拔的牙，热乎的，你看看？",
				},
				window: {
					by: ["right", "left"],
					hint: "按住墙上的窗户，往右一拉",
					says: [["man", "好大的风……我回去加件衣服！"]],
				},
				suan: {
					look: icon("garlic", 140),
					at: [30, -344],
					hint: "桌上的大蒜给红裙女士",
					says: [
						["girl", "我刚吃了十瓣蒜。来，干——杯——"],
						["man", "呕……你随意，我告辞！"],
					],
				},
				siwa: {
					look: lying(resized(stockings("purple"), 1.6), 14),
					at: [172, -396],
					// Wherever they are thrown, everybody smells them.
					onto: ["girl", ...new Level4016().line, "table"],
					takesPress: true,
					hint: "桌上的丝袜给敬酒的人闻",
					says: [["man", "什么味？！……酒都醒了！"]],
				},
				yinXiangRect: {
					by: "tap",
					hint: "点一下架子上的音响，做操",
					says: [["", "现在开始做第八套广播体操！"]],
				},
				zhi: {
					look: paper,
					at: [296, -391],
					onto: SHOWN,
					hint: "右下角衣架上的包往上一划，里面的纸给红裙女士",
					says: "酒精过敏证明，一式十份！",
				},
				bao: { by: "up" },
				candle: { by: "tap", says: "许个愿：谁也别来敬我了！" },
			},
			voices: { girl: "woman", man: "man", laoban: "man" },
			lines: {
				1: ["man", "感情深，一口闷！后面还有九位！"],
				2: ["girl", "我只是来吃红烧肉的……"],
				17: ["girl", "都走啦！一整桌菜，全是我的！"],
				18: ["laoban", "他们说，这顿您买单。"],
				19: ["man", "别给我，我只跟她喝！"],
				20: effect("wind", "4016_14"),
				21: effect("whistle", "4016_11"),
			},
		}),
	};
});
