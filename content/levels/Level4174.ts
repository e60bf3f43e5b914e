import { Label, Skeleton, type SkeletonData } from "../../engine";
import { Level4174 } from "../../game/subLevelCode4/Level4174";
import { cheer, motion, portrait, posing, swing } from "../kit/figures";
import { hung } from "../kit/handle";
import { hardHat } from "../kit/headgear";
import { icon } from "../kit/icons";
import { meadow } from "../kit/places";
import { at, box, dark, disc, drawing, hang, line, markup, picture, shape } from "../kit/shapes";
import { boatOnly } from "../kit/things/boats";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { doorStage } from "../scene/doorScene";
import { shadowUnder } from "../scene/groundShadows";
import { closesOn, fingersOf } from "../scene/landing";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4174, () => {
	const cart = () =>
		// From behind: the front wheel, the saddle and the pedals are beyond the box.
		box(60, 176, 210, 12, "#3a3340", 6) +
		[24, 306]
			.map((x) => box(x - 17, 112, 34, 98, "#3a3340", 15) + box(x - 5, 116, 10, 90, "#5b5466", 5))
			.join("") +
		shape("M30 40H300L286 186H44z", "#3b8cc6") +
		[64, 100, 136].map((y) => box(44, y, 242, 28, "#5fb2e6", 5)).join("") +
		[52, 262].map((x) => box(x, 44, 16, 138, "#2f75a8", 5)).join("") +
		box(20, 28, 290, 22, "#8ad0f5", 10) +
		box(118, 112, 94, 38, "#ffe27a", 6) +
		[82, 248].map((x) => disc(x, 160, 13, "#f0464d") + disc(x - 3, 157, 5, "#ff9a9d")).join("");
	const tricycle = picture("tricycle", 330, 410, () => at(0, 200, cart()));
	/** The handlebar, and a mirror in which one sees his face. */
	const handlebar = picture("handlebar", 330, 410, () =>
		at(
			0,
			90,
			// It is before him: one sees what his back leaves free of it.
			line("M14 45Q50 62 92 64M316 45Q280 62 238 64", "#4d5a72", 12) +
				line("M12 44L24 49M318 44L306 49", "#3a3340", 22) +
				line("M262 84L280 24", "#4d5a72", 8) +
				box(246, -64, 78, 92, "#33507a", 26) +
				box(252, -58, 66, 78, "#cdeafb", 16),
		),
	);

	/** They lie in the cart and look over its edge. */
	const melons = picture("melons", 250, 140, () =>
		[
			[62, 76, 56],
			[190, 80, 52],
			[126, 74, 62],
		]
			.map(
				([x, y, r]) =>
					disc(x, y, r, "#3f9448") +
					line(
						[-0.6, -0.2, 0.2, 0.6]
							.map(
								(side) =>
									`M${x + side * r * 0.4} ${y - r * 0.9}Q${x + side * r * 1.5} ${y} ${x + side * r * 0.4} ${y + r * 0.9}`,
							)
							.join(""),
						"#256b35",
						7,
					) +
					line(`M${x} ${y - r}q2 -10 12 -10`, "#7a5a34", 6),
			)
			.join(""),
	);

	/** Bent over the handlebar, and both hands on it. */
	const pedals = posing({ handL: [128, 150], handR: [128, 150], head: 4 }, { back: true, carries: true });

	/** One hand stays on the handlebar; the other one shows what he has got, where no mirror is before it. */
	const waves = motion(1, { face: "laughing" }, (share, _, length) => ({
		handL: [140, 141 + 4 * swing(share, length, 0.5)],
		handR: [131, 138],
		clings: true,
		head: 8 + 3 * swing(share, length, 1),
	}));

	/** His fingers lie around the grips. */
	const gripping = (who: Thing): Thing =>
		who.holding(
			(["L", "R"] as const).map((hand) => closesOn(thing("", fingersOf(who, hand)?.picture), who, hand)),
		);

	/** What he sees in its mirror, and we as well while his back is turned. */
	const reflection = picture("face in a mirror", 66, 78, () =>
		hang(portrait("man-beard", 78, { face: "wailing" }), 33, 43),
	);

	const ROAD = "#a3a7b5";
	/** Ahead the road swings to the left, where the taxi is, and back behind the hill. */
	const bend = drawing("bend of the road", 800, 230, () => {
		const edge = dark(ROAD, 0.12);
		const band = (more: number, color: string) =>
			shape(
				`M${262 - more} 230C${276 - more} ${196 + more} ${52 - more} 178 ${48 - more} ${112}C${50 - more} ${58 - more} 250 ${62 - more} 330 14H352C330 ${70 + more} ${226 + more} 84 ${230 + more} 112C${240 + more} 140 ${490 + more} ${130 - more} ${538 + more} 230z`,
				color,
			);
		return (
			band(14, edge) + band(0, ROAD) + line("M400 230C380 150 150 176 140 114C140 74 262 74 330 30", edge, 5)
		);
	});
	const lamp = picture(
		"street lamp",
		60,
		190,
		() =>
			box(26, 44, 8, 146, "#5b6478", 4) +
			box(16, 180, 28, 10, "#4a5266", 4) +
			box(10, 8, 40, 40, "#ffe27a", 12) +
			box(8, 4, 44, 10, "#5b6478", 5),
	);
	/** Lamps come towards us on both sides; the script says how fast. */
	const PASSING = 3;
	const passing: SkeletonData = {
		name: "lu_deng",
		bones: [
			{ name: "root" },
			...Array.from({ length: PASSING }, (_, i) => [
				{ name: `right${i}`, parent: "root" },
				{ name: `left${i}`, parent: "root" },
			]).flat(),
		],
		slots: Array.from({ length: PASSING }, (_, i) => [
			{ name: `right${i}`, bone: `right${i}`, picture: lamp, y: 80 },
			{ name: `left${i}`, bone: `left${i}`, picture: lamp, y: 80 },
		]).flat(),
		motions: {
			idle: {
				length: 3,
				pose: (time, pose) => {
					for (let i = 0; i < PASSING; i++) {
						const way = (time / 3 + i / PASSING) % 1;
						// As things grow that come nearer: slowly at first.
						const near = 1 / (1 - 0.74 * way);
						const scale = way ? 0.5 * near : 0;
						const y = -314 * (near - 1);
						pose.bone(`right${i}`, { x: 196 * near, y, scaleX: scale, scaleY: scale });
						pose.bone(`left${i}`, { x: -190 * near, y, scaleX: scale, scaleY: scale });
					}
				},
			},
		},
	};

	/** The swallow: a forked tail, a red throat, and no time. */
	const swallow = picture(
		"swallow",
		170,
		130,
		() =>
			shape("M104 66L168 34L140 72L170 92L104 92z", "#24345c") +
			shape("M30 62Q40 24 78 30Q122 40 126 82Q96 116 58 108Q26 100 30 62z", "#2f4680") +
			shape("M34 70Q44 66 62 76Q84 98 74 110Q40 106 34 70z", "#ffffff") +
			disc(48, 48, 32, "#2f4680") +
			shape("M20 56Q34 54 50 64Q46 80 32 76Q22 70 20 56z", "#e2574f") +
			shape("M18 40L0 50L20 56z", "#ffb13d") +
			disc(40, 42, 8, "#ffffff") +
			disc(38, 42, 4, "#1d1826") +
			// One wing is up: she waves.
			shape("M74 74Q84 30 134 2Q138 14 128 22Q136 26 124 38Q130 44 116 54Q112 78 88 84z", "#24345c"),
	);
	/** He is behind her, on the right. */
	const lookingBack = otherWay(swallow);
	/** The taxi from behind: that is all that he sees of it. */
	const taxiBack = picture(
		"taxi from behind",
		170,
		170,
		() =>
			[18, 122].map((x) => box(x, 138, 30, 32, "#3a3340", 8)).join("") +
			box(58, 0, 54, 24, "#fff3c4", 7) +
			shape("M38 20H132L150 84H20z", "#ffb13d") +
			shape("M46 30H124L136 78H34z", "#8fd0f5") +
			box(6, 76, 158, 74, "#ffb13d", 16) +
			[0, 1, 2, 3, 4, 5, 6].map((i) => box(14 + i * 21, 92 + (i % 2) * 9, 16, 9, "#3a3340", 2)).join("") +
			[12, 134].map((x) => box(x, 118, 24, 16, "#f0464d", 5)).join("") +
			box(60, 118, 50, 20, "#ffffff", 4),
	);
	/** It stands beside the road and tells everybody how fast he is. */
	const speedSign = picture(
		{ name: "speed sign", tells: true },
		380,
		720,
		() =>
			box(352, 60, 14, 660, "#7b859a", 6) +
			box(342, 690, 34, 16, "#5b6478", 6) +
			// It stands in the grass.
			shape(
				"M306 720Q310 700 304 690Q318 698 322 708Q324 692 334 684Q334 700 340 708Q346 690 354 686Q354 702 358 708Q368 694 380 690Q374 704 380 720z",
				"#6fae52",
			) +
			box(0, 0, 380, 92, "#ffffff", 16) +
			box(7, 7, 366, 78, "#2f8a5f", 11),
	);
	/** He has it by its mast: above his hand are his words. */
	const boat = picture({ name: "sailing boat", held: hung() }, 140, 102, () =>
		at(0, 0, markup(boatOnly("sailboat")), 1.4),
	);
	/** Knitted, warm and red: what a swallow needs least in the south. */
	const longJohns = picture(
		{ name: "long johns", held: hung() },
		120,
		130,
		() =>
			shape("M18 4H102L114 120Q96 130 78 122L62 50H58L42 122Q24 130 6 120z", "#e2474f") +
			box(16, 2, 88, 18, "#b8303a", 6) +
			[36, 54, 72, 90, 108]
				.map((y) => line(`M${14 - y / 18} ${y}l10 -7l10 7M${84 + y / 30} ${y}l10 -7l10 7`, "#ffffff", 4))
				.join(""),
	);

	return {
		row: {
			configId: 4174,
			levelName: "燕子别走",
			title: "燕子打车去南方了！\n大叔骑到100才追得上",
			time: 300,
			tipType: "E",
		},
		...doorStage(Level4174, {
			place: meadow(),
			hero: gripping(
				nearer(
					person(
						"si_ji",
						"man-beard",
						{ clothes: "robe", top: "brown", hair: "black", legs: false },
						{
							// Both hands hold on, and he looks after her.
							idle: posing(
								{ handL: [128, 150], handR: [128, 150], head: 10 },
								{ back: "peeps", face: "desperate", watches: "up left", carries: true },
							),
							idle2: waves,
							idle3: posing(
								{ handL: [128, 150], handR: [128, 150], head: 8 },
								{ face: "tired", carries: true },
							),
							rides: pedals,
						},
						{
							right1: { holds: icon("feather", 110), holdsIn: "left" },
							wrong1: { holds: icon("watermelon", 190), holdsIn: "left" },
							right2: { clothes: "sporty", top: "green", trim: "yellow" },
							wrong2: { clothes: "robe", top: "red", trim: "white" },
							right3: { holds: icon("megaphone", 120), holdsIn: "left" },
							wrong3: { holds: icon("lollipop", 110), holdsIn: "left" },
							right4: { hat: icon("rooster", 100) },
							wrong4: { hat: hardHat() },
							right5: { holds: icon("world-map", 120), holdsIn: "left" },
							wrong5: { holds: icon("snail", 110), holdsIn: "left" },
							right6: { holds: boat, holdsIn: "left" },
							wrong6: { holds: icon("anchor", 130), holdsIn: "left" },
							right7: { holds: longJohns, holdsIn: "left" },
							wrong7: { holds: icon("socks", 110), holdsIn: "left" },
							given: { holds: undefined },
						},
					)
						.scaled(1.1)
						.holding(
							thing("", handlebar).at(0, 182),
							shadowUnder(0, -20, 480),
							// The load with which he sets out.
							thing("gua", melons).at(0, 136).scaled(0.92),
							// She has come along for the ride.
							person(
								"xiao_pang_pang",
								"girl",
								{ build: "fat", clothes: "tshirt", top: "yellow", legs: false, shadow: false },
								{ "4174_7": cheer({ length: 2 }) },
							)
								.at(-73, 66)
								.scaled(0.5),
							thing("", tricycle).at(0, 170),
							thing("jing_zi", reflection).at(120, 316).hidden(),
						),
					1.14,
				),
			),
			way: ROAD,
			seconds: 5,
			things: [
				thing("", bend).at(0, -7),
				// Beside the button that slows the gates.
				banner("限速二十", 110, 690),
				thing("speed sign", speedSign).at(172, 148),
				new Thing("su_du")
					.size(330, 50)
					.at(172, 462)
					.tinted(0xffffff)
					.with(Label, {
						text: "当前速度:20/100",
						size: 34,
						shrink: true,
						outline: { color: 0x1f5f42, width: 6 },
					}),
				new Thing("lu_deng").at(0, -120).with(Skeleton, { data: passing, animation: "idle", loop: true }),
				group(
					"yan_zi",
					shadowUnder(0, -83, 190),
					thing("", taxiBack),
					words("出租", 20, [54, 24], 0xc8382c).at(0, 73),
					twoLooks("bird", lookingBack, swallow).at(14, 142).scaled(1.25).inSight(),
					thing("ku_zi", longJohns).at(6, 116).scaled(0.62).hidden(),
				)
					.size(150, 470)
					.at(-227, 44)
					.scaled(0.82),
			],
			bubbles: { si_ji: [-24, 85], yan_zi: "follows" },
			pairs: [
				["battery", "low-battery", "满电！小三轮都抬头了。", "没电了，全靠我在车上使劲。"],
				["feather", "watermelon", "西瓜卸了，轻得要飞！", "又装一车西瓜？我是追鸟，不是赶集。"],
				["running-shirt", "coat", "脱了棉袄，跑出残影！", "越穿越热，车都出汗了。"],
				["megaphone", "lollipop", "燕子——！……全城都回头了。", "含着糖喊，口水比声音快。"],
				["motorway", "construction", "走大路！鸡鸭让一让！", "前面修路，我差点被修进去。"],
				["world-map", "snail", "看地图，绝不迷路！", "跟着蜗牛走，它说快到了。"],
				["sailboat", "anchor", "挂上船帆，顺风！", "谁给三轮车下锚了？"],
				[longJohns, "socks", "毛裤带上了！", "拿错了，这是我自己的袜子。"],
			],
			speaker: "si_ji",
			voices: { si_ji: "man", yan_zi: "girl" },
			lines: [
				["yan_zi", "天冷了，我去南方过冬啦！"],
				["si_ji", "燕子别走！你没穿裤子！"],
				["si_ji", "八道门，一道都不能错过！小三轮，蹬！"],
				["yan_zi", "大叔，你追了八条街，到底什么事？"],
				["si_ji", "你的毛裤！天冷，别冻着！"],
				["yan_zi", "大叔……南方三十度。"],
				["yan_zi", "后面那位大叔在跳舞？真热情。"],
				["si_ji", "燕子——！……明年春天，记得回来拿毛裤。"],
				["si_ji", "哎呀！就差一点点！"],
			],
		}),
		hints: [
			"骑到满格电池那边，没电跑不动",
			"骑到羽毛那边，别再装西瓜",
			"骑到背心那边，别穿棉袄",
			"骑到喇叭那边，喊大声点",
			"骑到大路那边，别选修路",
			"骑到地图那边，别跟蜗牛",
			"骑到帆船那边，别选船锚",
			"骑到毛裤那边，别选袜子",
		],
	};
});
