import type { Picture } from "../../engine";
import { Level4179 } from "../../game/subLevelCode4/Level4179";
import {
	breathe,
	dance,
	doll,
	drink,
	inStance,
	open,
	pictureOf,
	portrait,
	posing,
	shake,
	still,
	sulk,
} from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	faint,
	hang,
	line,
	type Markup,
	markup,
	mix,
	picture,
	recolored,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { air, effect } from "../kit/sounds";
import { bed, carpet, door, painting, sofa, wardrobe } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4179, () => {
	const [WIDE, HIGH] = [250, 270];
	/** The large picture on the wall, and what is in it by and by. */
	const canvas = (name: string, inside: () => Markup = () => "") =>
		picture(
			`canvas ${name}`,
			WIDE,
			HIGH,
			() => hang(painting({ motif: "hills", width: WIDE, height: HIGH }), WIDE / 2, HIGH / 2) + inside(),
		);
	const hole = shape("M60 70L120 56L190 72L198 150L180 218L90 222L56 170z", "#5a3f4a");
	const seat = () => hole + hang(icon("chair", 110), 126, 160);
	const quilted = () =>
		box(44, 50, 166, 180, "#ffb3c7", 10) +
		hang(icon("eyes", 50), 126, 100) +
		times(2, (y) => times(2, (x) => hang(icon("cherry-blossom", 44), 86 + x * 80, 150 + y * 50)));
	const bedOf = (lump: boolean) =>
		picture(
			`bed ${lump}`,
			330,
			220,
			() =>
				stand(bed({ width: 330, height: 190, blanket: "#7fb6e8" }), 165, 220) +
				(lump ? shape("M110 128Q130 70 190 72T280 128z", "#7fb6e8") + hang(icon("zzz", 50), 280, 40) : ""),
		);
	const closet = (eyes: boolean) =>
		picture(
			`closet ${eyes}`,
			200,
			330,
			() =>
				stand(wardrobe({ width: 200, height: 330, open: !eyes }), 100, 330) +
				(eyes ? hang(icon("eyes", 60), 100, 90) : ""),
		);

	const timer = picture(
		"timer",
		170,
		104,
		() => box(0, 0, 170, 104, "#8a5a35", 16) + box(12, 12, 146, 80, "#22303f", 10),
	);

	const DOOR = { width: 290, height: 520 } as const;
	/** He sings already, and his shadow fills the glass. */
	const SINGER = pictureOf(
		"singer at the door",
		inStance(
			doll("man-bald", { clothes: "suit", build: "fat", holds: icon("microphone", 150), holdsIn: "left" }),
			{
				handL: [104, 214],
				handR: [110, 250],
				lean: 6,
				head: 6,
				face: "shocked",
			},
		),
		360,
		450,
	);
	const doorWith = (who?: Picture) =>
		picture(
			`door ${who?.name}`,
			DOOR.width,
			DOOR.height,
			() =>
				markup(door(DOOR)) +
				box(40, 40, 210, 420, "#a8683c", 12) +
				cutTo(
					50,
					50,
					190,
					400,
					box(0, 0, 290, 520, "#ffe9a8") +
						(who
							? at(
									10,
									50,
									recolored(markup(who), (own) => mix(own, "#5a3a5c", 0.82)),
									0.83,
								)
							: ""),
				) +
				disc(264, 280, 11, "#f5b730"),
		);

	/** Where each of them stands. */
	const HOMES = { mama: [256, -384], boy: [36, -404], girl: [-176, -392] } as const;

	/** He practises on the way: it comes through the keyhole, louder than any door, and dies away over their heads. */
	const song = drawing({ name: "notes through the keyhole", shines: null, flies: true }, 600, 500, () => {
		/** One of its lines: they leave the keyhole together, and spread. */
		const stave = (i: number) =>
			`M8 488C${10 + i * 6} ${420 - i * 10} ${6 + i * 14} ${176 + i * 22} ${128 + i * 9} ${76 + i * 23}S350 ${26 + i * 28} 596 ${62 + i * 28}`;
		return (
			across(
				[
					[0, "#e864c0", 0.5],
					[0.6, "#e864c0", 0.3],
					[1, "#e864c0", 0],
				],
				(fill) =>
					shape(
						"M8 488C10 420 6 176 128 76S350 26 596 62V174Q420 130 330 132T164 168C80 240 34 380 8 488z",
						fill,
					),
			) +
			across(
				[
					[0, "#c23a9a"],
					[0.6, "#c23a9a", 0.8],
					[1, "#c23a9a", 0],
				],
				(color) => times(5, (i) => line(stave(i), color, 4)),
			) +
			[
				[40, 316, 64, -14],
				[90, 168, 112, -12],
				[218, 84, 138, 6],
				[352, 84, 120, 2],
				[466, 100, 96, 8],
				[556, 116, 68, 12],
			]
				.map(([x, y, size, turn], i) =>
					faint(
						1 - i * 0.14,
						at(x, y, hang(icon(i % 2 ? "musical-note" : "musical-notes", size), 0, 0), 1, turn),
					),
				)
				.join("")
		);
	});

	return {
		row: {
			configId: 4179,
			levelName: "麦霸来了",
			title: "爱唱歌的邻居60秒后到！\n全家快藏好，装不在家",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4179, {
			place: room({ seed: 7, plain: true }),
			things: (acts) => [
				motto("禁止扰民", "blue"),
				area("skylight", 170, 725, 400, 260),
				thing("rug", carpet({ width: 560, height: 130, color: "#7fc4b8", round: true })).at(10, -300),
				moving("door", doorWith(SINGER), {
					opens: open({ shows: door({ ...DOOR, open: true }) }),
					quiet: still({ shows: doorWith() }),
				})
					.at(-200, -130)
					.inSight(),
				person(
					"singer",
					"man-bald",
					{
						clothes: "suit",
						top: "#d94fb0",
						bottom: "#d94fb0",
						build: "fat",
						holds: icon("microphone", 110),
					},
					{ sings: dance({ face: "laughing" }), sulks: sulk() },
				)
					.at(-200, -145)
					.scaled(0.96)
					.hidden(),
				moving("hua", canvas("whole"), {
					cut: still({ shows: canvas("cut", () => hole) }),
					chair: still({ shows: canvas("chair", seat) }),
					girl: still({ shows: canvas("girl", () => seat() + hang(portrait("girl", 110), 126, 116)) }),
					quilt: still({ shows: canvas("quilt", quilted) }),
				})
					.at(80, 210)
					.scaled(0.8),
				thing("song", song).at(120, 370).scaled(0.7).inSight(),
				moving("yi_gui", closet(false), { hides: shake({ shows: closet(true) }) })
					.at(270, -130)
					.inSight(),
				// Where one would climb up to it.
				area("foot", 80, -70, 280, 330),
				moving("chuang", bedOf(false), { hides: still({ shows: bedOf(true) }) }).at(52, -150),
				thing("", sofa({ width: 270, height: 236, color: "#e8a05c" })).at(HOMES.mama[0], -280),
				draggable(
					person(
						"mama",
						"woman-curly-hair",
						{ clothes: "tunic", top: "purple", pose: "sits" },
						{
							...acts("mama"),
							idle: posing({ handL: [-4, 62], handR: [4, 48], lean: 4, head: 18 }, { face: "asleep" }),
							idle2: breathe({ face: "shocked" }),
						},
					),
					"mama",
				)
					.at(...HOMES.mama)
					.scaled(0.98),
				draggable(
					person(
						"boy",
						"boy",
						{ build: "small", clothes: "tshirt", top: "green" },
						{
							idle: posing(
								{ handL: [70, 200], handR: [70, 200], lean: -8, crouch: 20 },
								{ face: "scared", watches: "left" },
							),
						},
					),
					"boy",
				)
					.at(...HOMES.boy)
					.scaled(1),
				draggable(
					person(
						"girl",
						"girl",
						{ build: "small", clothes: "frock", top: "yellow", bottom: "orange" },
						{
							idle: posing(
								{ handL: [110, 170], handR: [150, 150], lean: -18, head: 8, legL: -30, legR: 20 },
								{ face: "shocked", watches: "up left" },
							),
						},
					),
					"girl",
				)
					.at(...HOMES.girl)
					.scaled(1.42),
				(["mama", "boy", "girl"] as const).map((who) =>
					area(`home of ${who}`, HOMES[who][0], HOMES[who][1], 20, 20),
				),
				thing("", timer).at(284, 400),
				words("60", 62, [130, 70], 0xff6b5e, "seconds").at(284, 400),
				thing("notes", icon("musical-notes", 170)).at(-250, 430).hidden(),
			],
			tray: { columns: 4, cell: 100, mix: 2 },
			speaker: "girl",
			items: {
				coffee: {
					look: "hot-beverage",
					plays: drink,
					hint: "妈妈睡着了，先用咖啡叫醒她",
					says: [["mama", "谁来了？！他？！快藏！"]],
				},
				mama: { onto: "chuang", hint: "妈妈醒了，把她藏进被窝", says: "妈妈，别打呼噜！" },
				boy: { onto: "yi_gui", hint: "弟弟个子小，藏进衣柜", says: "弟弟，衣柜里别数数！" },
				scissors: {
					look: "scissors",
					hint: "墙上的大画后面是空的，剪开它",
					says: "画后面有个洞！爸爸藏钱的！",
				},
				chair: {
					look: "chair",
					onto: ["hua", "foot", "rug"],
					hint: "洞太高，放把椅子进去",
					says: "椅子放进去，坐着藏，不累。",
				},
				girl: { onto: "hua", hint: "姐姐藏进画里", says: [["boy", "姐，你像蒙娜……算了。"]] },
				quilt: {
					look: picture(
						"quilt",
						92,
						92,
						() =>
							box(4, 10, 84, 72, "#ffb3c7", 12) +
							hang(icon("cherry-blossom", 40), 30, 34) +
							hang(icon("cherry-blossom", 40), 62, 58),
					),
					hint: "最后用小被子把洞遮住",
					says: "藏好了！谁也别笑！",
				},
			},
			voices: { girl: "girl", boy: "boy", mama: "woman", singer: "singer" },
			lines: {
				1: ["girl", "隔壁麦霸来了！他一唱就是三小时！"],
				2: ["singer", "都在家啊！来，我先唱三十首！"],
				3: ["singer", "咦？没人？我新学了八十首呢……"],
				4: effect("drink", "4179_coffee"),
				5: effect("cut", "4179_cut"),
				6: air("4179_song", "bullfighter", "reed"),
				7: ["singer", "啊～～～！（第一首，前奏）"],
				15: ["girl", "妈妈睡得太沉，拖不动！"],
				16: ["girl", "先得有个能藏的地方！"],
				24: ["girl", "洞太高，爬不上去！垫个什么好？"],
				25: ["girl", "人还没躲进去，盖什么呀！"],
				26: ["girl", "床上有被子了，这条另有用处！"],
				27: ["girl", "别盖！她会睡得更香！"],
				28: ["girl", "椅子垫脚正好，可往哪儿爬？"],
				17: ["singer", "算了，我去对门唱。"],
				18: ["mama", "……对门是我妈家！"],
				19: effect("door", "4179_door"),
				20: ["girl", "脚步声！他到门口了！"],
				21: ["girl", "妈妈太大了，得躺着藏！"],
				22: ["boy", "我个子小，柜子就行！"],
				23: ["girl", "这儿留给他们！墙上那幅画……"],
				31: ["girl", "别给我，快找地方藏！"],
				33: ["girl", "天窗外头没处站！墙上这幅画后面呢？"],
				32: ["boy", "给姐姐妈妈用！我钻得进小地方！"],
			},
		}),
	};
});
